import type { Heat } from '#engine/sounds/score';
import { audiomanager } from '#ui/sound/audiomanager';

const audio = audiomanager.instance;

/** Seconds within which the next experience sounds a note higher. */
const LINK = 0.7;
/** Seconds within which more experience makes no second sound. */
const SHORTEST = 0.09;
const HIGHEST = 11;
/** After the highest note the last so many are repeated. */
const OCTAVE = 5;
/** With fewer foes than this the music is calm. */
const FEW = 6;

/** The battle's own sounds. Each is played at most once in its time, so that a horde doesn't make a noise. */
export class ring {
  #orb = 0;
  #sinceOrb = 0;
  #tides = 0;

  step(dt: number, foes: number): void {
    this.#sinceOrb += dt;
    audio.setMusicHeat(foes < FEW ? 0 : (Math.min(1 + this.#tides, 3) as Heat));
  }

  /** Each tide makes the music livelier; a boss has music of its own. */
  alarm(isBoss: boolean): void {
    this.play('alarm');
    this.#tides++;
    if (isBoss) audio.playBattleMusic('superboss');
  }

  play(name: string, ms = 90, folder = 'battle'): void {
    // Checked first: most blows of a horde stay silent, and need no path.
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
