import { REACH } from '#battle/art/marks';
import type { bullet } from '#battle/bullet/bullet';
import { fade, radiusOf, shining } from '#battle/scene/look';
import type { Sheet } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

const GOLD = 0xffc64a;
/** From this radius on a bullet is an area. */
const AREA = 84;
/** Half the width of the glow's picture. */
const GLOW = 64;

/** The form of an instrument's skill; other skills have only one. */
export const formOf = ({ skillData: { skillID } }: bullet): number =>
  skillID > 1000 && skillID < 2000 ? skillID % 10 : 1;

/** Marks higher forms of a skill: 2 has a white core, 3 a golden edge, 4 both. */
export class formlight {
  readonly #glow;
  readonly #edge;

  constructor(sheet: Sheet) {
    this.#glow = sheet.picture('effect/glow');
    this.#edge = sheet.picture('mark/circleedge');
  }

  /** `first`: index of the bullet's first picture in the swarm. A round area gets a ring, anything else a line. */
  draw(one: bullet, form: number, swarm: Swarm, first: number): void {
    const radius = radiusOf(one);
    const isArea = radius >= AREA && one.prop.node_bullet.arc === 360;
    if (form >= 3 && isArea) swarm.put(this.#edge, one.x, one.y, (1.04 * radius) / REACH, undefined, 0, GOLD, 0.55);
    else if (form >= 3) swarm.outline(first, GOLD);
    if (form % 2 || !radius) return;
    const size = (0.7 * Math.min(radius, AREA)) / GLOW;
    swarm.put(this.#glow, one.x, one.y, size, undefined, 0, 0xffffff, 0.6 * fade(one, 0.15), shining);
  }
}
