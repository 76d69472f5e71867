import { cosOf, sinOf } from '#engine/angles';
import { Component } from '#engine/component';
import { Change } from '#engine/node';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import { look } from '#engine/picture/sprite';

/** Numbers per stamp in `data`: the matrix a, b, c, d, x, y (y up), tint, alpha (0 to 1), look. */
export const PUT_SIZE = 9;

/** Width of an outline, and the look that paints a picture's whole shape in one colour. */
const LINE = 4;
const SHAPE = look('flash');

/**
 * Draws great numbers of small pictures from one node: a horde, bullets, numbers. Its owner puts all of them again in
 * each frame, from back to front: `clear()`, `put(...)` for each, `show()`.
 */
export class Swarm extends Component {
  sheet!: Sheet;
  readonly stamps: Stamp[] = [];
  data = new Float32Array(256 * PUT_SIZE);
  count = 0;
  /** Multiplies the alpha of all that is put afterwards. */
  alpha = 1;

  clear(): void {
    this.count = 0;
  }

  /** `x`, `y`: the middle; `angle`: degrees counter-clockwise; `look`: a number from the function `look`. */
  put(
    stamp: Stamp | undefined,
    x: number,
    y: number,
    scaleX: number,
    scaleY = scaleX,
    angle = 0,
    tint = 0xffffff,
    alpha = 1,
    look = 0,
  ): void {
    // Short enough to be inlined: a real call would allocate memory for each number.
    const cos = angle ? cosOf(angle) : 1;
    const sin = angle ? sinOf(angle) : 0;
    this.set(stamp, cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY, x, y, tint, alpha, look);
  }

  /** Like `put`, with a matrix. */
  set(
    stamp: Stamp | undefined,
    a: number,
    b: number,
    c: number,
    d: number,
    x: number,
    y: number,
    tint: number,
    alpha: number,
    look: number,
  ): void {
    if (!stamp || alpha <= 0) return;
    let i = this.count * PUT_SIZE;
    if (i === this.data.length) this.#grow();
    this.stamps[this.count++] = stamp;
    const { data } = this;
    data[i++] = a;
    data[i++] = b;
    data[i++] = c;
    data[i++] = d;
    data[i++] = x;
    data[i++] = y;
    data[i++] = tint;
    data[i++] = alpha * this.alpha;
    data[i] = look;
  }

  /** Outlines everything from index `first` on: puts it again on top, and turns the old entries into larger shapes. */
  outline(first: number, tint: number): void {
    const { count, stamps } = this;
    this.count += count - first;
    while (this.count * PUT_SIZE > this.data.length) this.#grow();
    const { data } = this;
    data.copyWithin(count * PUT_SIZE, first * PUT_SIZE, count * PUT_SIZE);
    for (let k = first; k < count; k++) {
      const { source } = stamps[k];
      stamps[count + k - first] = stamps[k];
      const i = k * PUT_SIZE;
      if ('width' in source) {
        // `|| 1`: a file that isn't loaded yet has no size.
        const wide = 1 + (2 * LINE) / (source.width * Math.sqrt(data[i] ** 2 + data[i + 1] ** 2) || 1);
        const high = 1 + (2 * LINE) / (source.height * Math.sqrt(data[i + 2] ** 2 + data[i + 3] ** 2) || 1);
        data[i] *= wide;
        data[i + 1] *= wide;
        data[i + 2] *= high;
        data[i + 3] *= high;
      }
      data[i + 6] = tint;
      data[i + 8] = SHAPE;
    }
  }

  show(): void {
    this.node.mark(Change.pose);
  }

  #grow(): void {
    const { data } = this;
    this.data = new Float32Array(2 * data.length);
    this.data.set(data);
  }
}
