import { Component } from '#engine/component';
import { engine } from '#engine/engine';

/** Centres its node's content in the free height of the screen, and makes it smaller where there is too little room. */
export class Fit extends Component {
  /** Edges of the content, in the node's space. */
  top = 0;
  bottom = 0;
  /** px at the upper and lower end of the screen that other things cover. */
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
