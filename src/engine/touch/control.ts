import { Component } from '#engine/component';
import type { NodeTouch } from '#engine/touch/nodetouch';

/** A component that takes touches. On its own it keeps them from whatever lies beneath its node. */
export class Control extends Component {
  /** On the way down, before anything under the node hears of the touch. */
  capture(_touch: NodeTouch): void {}
  /** At the node, just before the node's own listeners. */
  touched(_touch: NodeTouch): void {}
  /** The mouse wheel over the node, in units of design space; says whether it had a use for it. */
  wheel(_x: number, _y: number): boolean {
    return false;
  }
}
