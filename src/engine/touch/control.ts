import { Component } from '#engine/component';
import type { NodeTouch } from '#engine/touch/nodetouch';

/** A component that takes touches. Without a subclass it only keeps them from the nodes beneath its own. */
export class Control extends Component {
  /** Called on the way down, before the nodes inside get the touch. */
  capture(_touch: NodeTouch): void {}
  /** Called at the node, just before the node's own listeners. */
  touched(_touch: NodeTouch): void {}
  /** The mouse wheel turned over the node, in units of design space; true if that had an effect. */
  wheel(_x: number, _y: number): boolean {
    return false;
  }
}
