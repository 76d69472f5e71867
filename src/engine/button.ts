import { Component } from '#engine/component';
import type { Handler } from '#engine/emitter';

export class Button extends Component {
  interactable = true;
  /** Scale while pressed. */
  zoom = 1.05;

  onClick(handler: Handler, target?: unknown): this {
    this.node.on('click', handler, target);
    return this;
  }
}
