import { Component } from '#engine/component';
import { Change, type Point } from '#engine/node';

/** Limits what is drawn and touched of the node's subtree to a shape. */
export class Clip extends Component {
  #shape: readonly Point[] | undefined;
  #inverted = false;

  /** Corners in the node's own space; by default the node's rectangle. */
  get shape(): readonly Point[] | undefined {
    return this.#shape;
  }
  set shape(shape: readonly Point[] | undefined) {
    this.#shape = shape;
    this.node?.mark(Change.look);
  }

  /** Shows what is outside the shape instead. */
  get inverted(): boolean {
    return this.#inverted;
  }
  set inverted(value: boolean) {
    this.#inverted = value;
    this.node?.mark(Change.look);
  }

  /** Whether a point of design space is in the visible part. */
  shows(x: number, y: number): boolean {
    const inside = this.#shape ? within(this.#shape, this.node.toLocal(x, y)) : this.node.covers(x, y);
    return inside !== this.#inverted;
  }
}

/** A point is inside if a ray from it to the right crosses the outline an odd number of times. */
function within(shape: readonly Point[], p: Point): boolean {
  let inside = false;
  let a = shape[shape.length - 1];
  for (const b of shape) {
    if (a.y > p.y !== b.y > p.y && p.x < ((b.x - a.x) * (p.y - a.y)) / (b.y - a.y) + a.x) inside = !inside;
    a = b;
  }
  return inside;
}
