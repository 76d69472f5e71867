import type { gathercontrol } from '#battle/world/gathercontrol';
import { angleOf, cosOf, sinOf } from '#engine/angles';
import { DESIGN, engine } from '#engine/engine';
import type { Node, Point } from '#engine/node';
import type { NodeTouch, TouchType } from '#engine/touch/nodetouch';
import { basecomponent } from '#ui/nodes/basecomponent';

/** px: how far a finger moves before the hero walks, and how far the knob follows it. */
const START = 16;
const REACH = 100;
const [RESTING, HELD] = [150, 255];

/** The stick: it appears where the thumb touches the screen. A thumb that stays down during a pause steers on. */
export class joystick extends basecomponent {
  node_control!: Node;
  node_ring!: Node;
  node_knob!: Node;
  battle: gathercontrol | null = null;
  #finger: number | undefined;
  #rest: Point = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    // Within the thumb's reach on long phones too.
    const lower = (engine.visible.height - DESIGN.height) / 2;
    this.#rest = { x: this.node_control.x, y: this.node_control.y - lower };
    for (const type of ['touch-start', 'touch-move', 'touch-end', 'touch-cancel'] as TouchType[]) {
      this.node.on(type, this.#touched, this);
    }
    this.#release();
  }

  #touched(touch: NodeTouch): void {
    const { type, id, startX, startY } = touch;
    if (type === 'touch-start') {
      if (this.#finger !== undefined) return;
      this.#finger = id;
      const { x, y } = this.node.toLocal(startX, startY);
      this.node_control.setPosition(x, y).opacity = HELD;
    } else if (id !== this.#finger) return;
    else if (type === 'touch-move') this.#steer(touch);
    else this.#release();
  }

  /** Once the hero walks, he follows the smallest move. */
  #steer({ x, y, startX, startY, distance }: NodeTouch): void {
    const stick = this.battle?.joystick;
    if (!stick || (distance <= START && !stick.isOpen)) return;
    const angle = angleOf(x - startX, y - startY);
    const far = Math.min(distance, REACH);
    stick.isOpen = true;
    stick.angle = angle;
    this.node_ring.angle = angle;
    this.node_knob.setPosition(cosOf(angle) * far, sinOf(angle) * far);
  }

  #release(): void {
    this.#finger = undefined;
    if (this.battle) this.battle.joystick.isOpen = false;
    this.node_control.setPosition(this.#rest.x, this.#rest.y).opacity = RESTING;
    this.node_ring.angle = 0;
    this.node_knob.setPosition(0, 0);
  }
}
