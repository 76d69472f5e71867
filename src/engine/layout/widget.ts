import { Component } from '#engine/component';
import { DESIGN, engine } from '#engine/engine';
import type { Box } from '#engine/node';

/**
 * Keeps its node at given distances from the edges of its parent or of the screen; two opposite distances stretch it.
 * Only a node that is stretched right to the end of the screen also lies under a notch.
 */
export class Widget extends Component {
  to: 'parent' | 'screen' = 'parent';
  left: number | undefined;
  right: number | undefined;
  top: number | undefined;
  bottom: number | undefined;

  apply(): void {
    const { node, left, right, top, bottom } = this;
    const room = this.#room();
    if (!room) return;
    const width = left !== undefined && right !== undefined ? room.width - left - right : node.width;
    const height = top !== undefined && bottom !== undefined ? room.height - top - bottom : node.height;
    node.setSize(width, height);
    if (left !== undefined) node.x = room.x + left + width * node.anchorX;
    else if (right !== undefined) node.x = room.x + room.width - right - width * (1 - node.anchorX);
    if (bottom !== undefined) node.y = room.y + bottom + height * node.anchorY;
    else if (top !== undefined) node.y = room.y + room.height - top - height * (1 - node.anchorY);
  }

  override onEnable(): void {
    this.apply();
    engine.root.on('resize', this.apply, this);
    this.node.on('size-changed', this.apply, this);
    this.node.parent?.on('size-changed', this.apply, this);
  }

  override onDisable(): void {
    engine.root.off('resize', this.apply, this);
    this.node.off('size-changed', this.apply, this);
    this.node.parent?.off('size-changed', this.apply, this);
  }

  /** The rectangle to keep to, in the parent's space. */
  #room(): Box | undefined {
    const parent = this.node.parent;
    if (!parent) return undefined;
    if (this.to === 'parent') {
      const { width, height } = parent;
      return { x: -width * parent.anchorX, y: -height * parent.anchorY, width, height };
    }
    const { top, bottom } = this;
    const { width, height } = engine.visible;
    const isStretched = top !== undefined && bottom !== undefined;
    const lower = isStretched && bottom <= 0 ? -height / 2 : engine.free.bottom;
    const upper = isStretched && top <= 0 ? height / 2 : engine.free.top;
    const low = parent.toLocal((DESIGN.width - width) / 2, DESIGN.height / 2 + lower);
    const high = parent.toLocal((DESIGN.width + width) / 2, DESIGN.height / 2 + upper);
    return { x: low.x, y: low.y, width: high.x - low.x, height: high.y - low.y };
  }
}
