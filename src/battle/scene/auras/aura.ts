import type { baseentity } from '#battle/entity/baseentity';
import type { Sheet } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** What a buff shows on its bearer. */
export interface Aura {
  /** Draws around a point of the bearer; `size` 1 suits a small foe, `age` in seconds. */
  draw(swarm: Swarm, x: number, y: number, size: number, age: number, bearer: baseentity): void;
  /** Seconds that it is shown; if left out, it lasts as long as its buff. */
  seconds?: number;
  /** Colour that the bearer takes on, colour of a line around it, and whether its animation stops. */
  tint?: number;
  rim?: number;
  isStill?: boolean;
}

/** `ailments` and `boons` hold one for each name in the table `battleres`; it takes its pictures from the sheet once. */
export type AuraMaker = (sheet: Sheet) => Aura;
