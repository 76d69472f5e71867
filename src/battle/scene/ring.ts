import type { Heat } from '#engine/sounds/score';
import { audiomanager } from '#ui/sound/audiomanager';

const audio = audiomanager.instance;

/** Experience that comes in sooner than this climbs the scale, seconds. */
const LINK = 0.7;
/** More of it in so short a time is one sound. */
const SHORTEST = 0.09;
const HIGHEST = 11;
/** Then it climbs the last octave again. */
const OCTAVE = 5;
/** With fewer foes than this the music takes a breath. */
const FEW = 6;

/** The battle's own sounds. Each name rings at most once in its time, so that a horde is no noise. */
export class ring {
  #orb = 0;
  #sinceOrb = 0;
  #tides = 0;

  step(dt: number, foes: number): void {
    this.#sinceOrb += dt;
    audio.setMusicHeat(foes < FEW ? 0 : (Math.min(1 + this.#tides, 3) as Heat));
  }

  /** Each tide makes the music hotter; a boss brings its own. */
  alarm(isBoss: boolean): void {
    this.play('alarm');
    this.#tides++;
    if (isBoss) audio.playBattleMusic('superboss');
  }

  play(name: string, ms = 90, folder = 'battle'): void {
    // Most blows of a horde stay silent: they don't even make a path.
    if (!audio.isBusy(name)) audio.playGatherEffect(`audio/${folder}/${name}`, ms);
  }

  orb(): void {
    if (this.#sinceOrb < SHORTEST) return;
    if (this.#sinceOrb > LINK) this.#orb = 0;
    else this.#orb += this.#orb < HIGHEST ? 1 : 1 - OCTAVE;
    this.#sinceOrb = 0;
    this.play(`orb${this.#orb}`);
  }
}
