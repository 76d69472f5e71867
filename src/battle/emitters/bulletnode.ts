/** What a bullet is: the area it touches, about its own middle, and how it looks. A fire prefab's template. */
export interface BulletNode {
  /** Its picture, `bullet/<look>`. */
  look: string;
  /** A circle, or a sector that opens to the right of its tip by so many degrees. */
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
