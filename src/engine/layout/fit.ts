import { Component } from '#engine/component';
import { engine } from '#engine/engine';

/**
 * Keeps what its node shows from `top` to `bottom` between what covers the upper and the lower edge of the screen: in the
 * middle of that room, and smaller where it is low.
 */
export class Fit extends Component {
  /** In the node's space. */
  top = 0;
  bottom = 0;
  /** px that are covered. */
  above = 0;
  below = 0;

  apply(): void {
    const { node, top, bottom, above, below } = this;
    const { free } = engine;
    node.scale = Math.min(1, (free.height - above - below) / (top - bottom));
    node.y = (free.top - above + free.bottom + below - node.scale * (top + bottom)) / 2;
  }

  override onEnable(): void {
    this.apply();
    engine.root.on('resize', this.apply, this);
  }

  override onDisable(): void {
    engine.root.off('resize', this.apply, this);
  }
}
