import { audiomanager } from '#ui/sound/audiomanager';

const audio = audiomanager.instance;

/** Experience that comes in sooner than this climbs the scale, seconds. */
const LINK = 0.7;
const HIGHEST = 11;

/** The battle's own sounds. Each name rings at most once in its time, so that a horde is no noise. */
export class ring {
  #orb = 0;
  #sinceOrb = 0;

  step(dt: number): void {
    this.#sinceOrb += dt;
  }

  play(name: string, ms = 90, folder = 'battle'): void {
    // Most blows of a horde stay silent: they don't even make a path.
    if (!audio.isBusy(name)) audio.playGatherEffect(`audio/${folder}/${name}`, ms);
  }

  orb(): void {
    this.#orb = this.#sinceOrb < LINK ? Math.min(this.#orb + 1, HIGHEST) : 0;
    this.#sinceOrb = 0;
    this.play(`orb${this.#orb}`, 60);
  }
}
