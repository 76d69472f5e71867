import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';

/** Width of the narrowest drawn grounds, and from the middle to where they begin to fade. */
const [GROUND, FADE] = [960, 370];

/** Fits the window, when that is wider than a phone held upright or a tablet. */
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

/** Above a ground that doesn't reach the sides of every window: it goes over into the dark. */
export const softSides = (name = ''): Node =>
  node(
    name,
    { with: part(softsides) },
    sprite('', 'ui/mask/side', { at: [-FADE, 0], anchor: [0, 0.5], size: [1, 1], angle: 180 }),
    sprite('', 'ui/mask/side', { at: [FADE, 0], anchor: [0, 0.5], size: [1, 1] }),
  );
