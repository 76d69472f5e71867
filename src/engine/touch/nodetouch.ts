import type { Node } from '#engine/node';
import { Control } from '#engine/touch/control';

export type TouchType = 'touch-start' | 'touch-move' | 'touch-end' | 'touch-cancel';

/** One finger on one node, from its start to its end. Listeners of `TouchType` get it; all places are in design space. */
export class NodeTouch {
  type: TouchType = 'touch-start';
  /** On the way down only controls hear of it; listeners at the target and on the way up. */
  phase: 'down' | 'target' | 'up' = 'target';
  currentTarget: Node;
  startX: number;
  startY: number;
  lastX: number;
  lastY: number;
  /** Set it during 'touch-start' to let the touch also reach the nodes beneath the target. */
  preventSwallow = false;
  /** A cancel that a scroll view sends because the touch became a drag. */
  simulated = false;
  #stopped = false;

  constructor(
    readonly id: number,
    /** From the engine down to the node under the finger. */
    readonly path: Node[],
    public x: number,
    public y: number,
  ) {
    this.currentTarget = this.target;
    this.startX = this.lastX = x;
    this.startY = this.lastY = y;
  }

  get target(): Node {
    return this.path[this.path.length - 1];
  }
  get dx(): number {
    return this.x - this.lastX;
  }
  get dy(): number {
    return this.y - this.lastY;
  }
  /** How far the finger is from where it began. */
  get distance(): number {
    return Math.hypot(this.x - this.startX, this.y - this.startY);
  }

  /** The touch goes no further up the tree. */
  stop(): void {
    this.#stopped = true;
  }

  moveTo(x: number, y: number): void {
    this.#dropGone();
    this.lastX = this.x;
    this.lastY = this.y;
    this.x = x;
    this.y = y;
  }

  /** Down the path, to the target, and up again. A capturing control may shorten the path meanwhile. */
  send(type: TouchType): void {
    this.type = type;
    this.#stopped = false;
    this.#dropGone();
    this.phase = 'down';
    for (let i = 0; i < this.path.length; i++) {
      this.currentTarget = this.path[i];
      for (const control of controls(this.path[i])) control.capture(this);
    }
    this.phase = 'target';
    for (let i = this.path.length - 1; i >= 0 && !this.#stopped; i--) {
      const node = this.path[i];
      this.currentTarget = node;
      for (const control of controls(node)) control.touched(this);
      if (node.live) node.emit(type, this);
      this.phase = 'up';
    }
  }

  /** Sends a simulated cancel along the whole path. From now on the nodes inside `node` don't get the touch any more. */
  takeOver(node: Node): void {
    const cancel = new NodeTouch(this.id, [...this.path], this.x, this.y);
    cancel.simulated = true;
    this.path.length = this.path.indexOf(node) + 1;
    cancel.send('touch-cancel');
  }

  /** Drops targets that were hidden or destroyed meanwhile; their parents keep the touch. */
  #dropGone(): void {
    this.phase = 'target';
    while (this.path.length > 1 && !this.target.live) {
      const gone = this.target;
      this.currentTarget = gone;
      const type = this.type;
      this.type = 'touch-cancel';
      gone.emit('touch-cancel', this);
      this.type = type;
      this.path.pop();
    }
  }
}

const NONE: readonly Control[] = [];

export function controls(node: Node): readonly Control[] {
  let found: Control[] | undefined;
  for (const component of node.components) {
    if (component instanceof Control && component.life.on) found = [...(found ?? []), component];
  }
  return found ?? NONE;
}
