import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';

/** Width of the narrowest backgrounds, and distance from the middle at which they begin to fade. */
const [GROUND, FADE] = [960, 370];

/** Shows the dark sides if the window is wider than the backgrounds, and fits them to its size. */
class softsides extends Component {
  override onEnable(): void {
    this.#fit();
    engine.root.on('resize', this.#fit, this);
  }

  override onDisable(): void {
    engine.root.off('resize', this.#fit, this);
  }

  #fit(): void {
    const { width, height } = engine.visible;
    for (const side of this.node.children) {
      side.active = width > GROUND;
      side.setSize(width / 2 - FADE, height);
    }
  }
}

/** Lets the left and right end of a background fade into the dark, for windows that are wider than it. */
export const softSides = (name = ''): Node =>
  node(
    name,
    { with: part(softsides) },
    sprite('', 'ui/mask/side', { at: [-FADE, 0], anchor: [0, 0.5], size: [1, 1], angle: 180 }),
    sprite('', 'ui/mask/side', { at: [FADE, 0], anchor: [0, 0.5], size: [1, 1] }),
  );
