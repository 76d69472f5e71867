import type { baseentity } from '#battle/entity/baseentity';
import type { Sheet } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** What a buff shows on its bearer. */
export interface Aura {
  /** About a point of the bearer; `size` 1 suits a small foe, `age` in seconds. */
  draw(swarm: Swarm, x: number, y: number, size: number, age: number, bearer: baseentity): void;
  /** Seconds of one that begins or ends something; what has none lasts as long as its buff. */
  seconds?: number;
  /** The bearer takes on this colour, has a line of that one around it, and moves no limb. */
  tint?: number;
  rim?: number;
  isStill?: boolean;
}

/** `ailments` and `boons` hold one for each name in the table `battleres`; it takes its pictures from the sheet once. */
export type AuraMaker = (sheet: Sheet) => Aura;
