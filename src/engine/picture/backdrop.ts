import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { Sprite } from '#engine/picture/sprite';

/** Enlarges its node's picture where it would not cover the whole screen. */
export class Backdrop extends Component {
  cover(): void {
    const { node } = this;
    const picture = node.getComponent(Sprite);
    const frame = picture?.frame;
    if (!frame?.width) return;
    const scale = Math.max(1, engine.visible.width / frame.width, engine.visible.height / frame.height);
    picture!.trimmed = false;
    node.setSize(frame.width * scale, frame.height * scale);
  }

  override onEnable(): void {
    this.cover();
    engine.root.on('resize', this.cover, this);
    this.node.on('size-changed', this.cover, this);
  }

  override onDisable(): void {
    engine.root.off('resize', this.cover, this);
    this.node.off('size-changed', this.cover, this);
  }
}
