/** How a bullet looks, and the area around its middle that strikes. */
export interface BulletNode {
  /** Name of its look in a `looks.ts` of `battle/skills/`. */
  look: string;
  /** A circle; with an `arc` below 360 a sector that opens from its tip to the right. */
  radius: number;
  arc: number;
  /** A box, when it has a width. */
  width: number;
  height: number;
  /** Seconds of its own animation; some bullets end with it. */
  seconds: number;
}

const bulletnode = (look: string, shape: Partial<BulletNode>): BulletNode => ({
  look,
  radius: 0,
  arc: 360,
  width: 0,
  height: 0,
  seconds: 0,
  ...shape,
});

export const circle = (look: string, radius: number): BulletNode => bulletnode(look, { radius });
export const sector = (look: string, radius: number, arc: number): BulletNode => bulletnode(look, { radius, arc });
export const box = (look: string, width: number, height: number, seconds = 0): BulletNode =>
  bulletnode(look, { width, height, seconds });
