import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { Sprite } from '#engine/picture/sprite';
import { sprite } from '#engine/prefab';

/** A picture that repeats across the width of the screen and scrolls sideways. Its lower edge is at the node's `y`. */
export class Belt extends Component {
  picture = '';
  width = 0;
  /** Speed, as a share of the distance walked. */
  pace = 1;
  #passed = 0;

  override onEnable(): void {
    engine.root.on('resize', this.#fit, this);
    this.#fit();
  }

  override onDisable(): void {
    engine.root.off('resize', this.#fit, this);
  }

  /** Scrolls to where it is after this distance. */
  pass(distance: number): void {
    this.#passed = distance;
    this.node.x = -engine.visible.width / 2 - ((distance * this.pace) % this.width);
  }

  #fit(): void {
    const { node, picture, width } = this;
    const count = Math.ceil(engine.visible.width / width) + (this.pace ? 1 : 0);
    for (let i = node.children.length; i < count; i++) {
      const piece = node.add(sprite('', picture, { anchor: [0, 0], at: [i * width, 0], trimmed: false }));
      // A little wider, so that no gap shows between two pieces.
      piece.setSize(width + 1, piece.getComponent(Sprite)!.frame!.height);
    }
    this.pass(this.#passed);
  }
}
