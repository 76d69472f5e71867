import { Component } from '#engine/component';
import { Contacts } from '#engine/contact/contacts';
import type { Node } from '#engine/node';

const RADIANS = Math.PI / 180;

/** An area that learns what touches it and pushes nothing: a circle, or a box when it has a width. */
export class Sensor extends Component {
  /** One bit; `Contacts` tells which groups look for which. */
  group = 1;
  radius = 0;
  width = 0;
  height = 0;
  offsetX = 0;
  offsetY = 0;
  /** Whom it has found, as of the last step; emptied when it is switched off. */
  readonly touching: Sensor[] = [];
  onBegin: ((other: Sensor, self: Sensor) => void) | null = null;
  /** Also when the other one has gone; not when this one goes. */
  onEnd: ((other: Sensor, self: Sensor) => void) | null = null;

  // Where it lies in this step, seen from the node of its `Contacts`.
  x = 0;
  y = 0;
  reach = 0;
  cos = 1;
  sin = 0;
  halfWidth = 0;
  halfHeight = 0;

  // Kept by `Contacts`.
  contacts: Contacts | null = null;
  index = 0;
  joined = 0;
  seen = 0;
  met = 0;

  override onEnable(): void {
    let above: Node | null = this.node;
    let contacts: Contacts | null = null;
    for (; above && !contacts; above = above.parent) contacts = above.getComponent(Contacts);
    if (!contacts) throw new Error(`no Contacts above the sensor of "${this.node.name}"`);
    contacts.join(this);
  }

  override onDisable(): void {
    this.contacts?.leave(this);
  }

  /** Takes its place from the nodes between it and the top, without allocating. */
  settle(top: Node): void {
    let x = this.offsetX;
    let y = this.offsetY;
    let wide = 1;
    let high = 1;
    let angle = 0;
    for (let node: Node | null = this.node; node && node !== top; node = node.parent) {
      const { scaleX, scaleY, angle: turn } = node;
      x *= scaleX;
      y *= scaleY;
      if (turn) {
        const cos = Math.cos(turn * RADIANS);
        const sin = Math.sin(turn * RADIANS);
        const turned = x * cos - y * sin;
        y = x * sin + y * cos;
        x = turned;
      }
      x += node.x;
      y += node.y;
      wide *= Math.abs(scaleX);
      high *= Math.abs(scaleY);
      angle = (scaleX * scaleY < 0 ? -angle : angle) + turn;
    }
    this.x = x;
    this.y = y;
    if (this.width) {
      this.halfWidth = (this.width / 2) * wide;
      this.halfHeight = (this.height / 2) * high;
      this.reach = Math.sqrt(this.halfWidth ** 2 + this.halfHeight ** 2);
      this.cos = Math.cos(angle * RADIANS);
      this.sin = Math.sin(angle * RADIANS);
    } else this.reach = this.radius * Math.max(wide, high);
  }
}
