import { Component } from '#engine/component';
import type { Node } from '#engine/node';
import { node, type Place, part, sprite } from '#engine/prefab';
import { tween } from '#engine/time/tween';
import { pictures } from '#heroes/realm/pictures';

/** Two short flashes, then a rest. */
class flashes extends Component {
  override start(): void {
    tween(this.node)
      .to(0.05, { opacity: 255 })
      .to(0.12, { opacity: 60 })
      .to(0.04, { opacity: 255 })
      .to(0.35, { opacity: 0 })
      .delay(1.9)
      .forever()
      .start();
  }
}

/** Clouds and lightning over the summit, for the hero's next tribulation. */
export const thunder = (name: string, place: Place): Node =>
  node(
    name,
    place,
    sprite('', pictures.storm, {}),
    node(
      '',
      { opacity: 0, with: part(flashes) },
      sprite('', 'effect/glow', { size: [520, 300], color: 0xd9ceff, opacity: 150 }),
      sprite('', pictures.bolt, { at: [-96, -130] }),
      sprite('', pictures.bolt, { at: [110, -110], scale: 0.7, angle: 14 }),
    ),
  );

/** Flashes twice, then disappears. */
class blow extends Component {
  override start(): void {
    tween(this.node)
      .to(0.04, { opacity: 255 })
      .to(0.1, { opacity: 40 })
      .to(0.04, { opacity: 255 })
      .to(0.4, { opacity: 0 })
      .start();
  }
}

/** Adds lightning to the start of a tribulation's result. */
export function struck(feast: Node): Node {
  feast.add(
    node(
      '',
      { at: [0, 380], opacity: 0, with: part(blow) },
      sprite('', 'effect/glow', { size: [1100, 1100], color: 0xd9ceff }),
      sprite('', pictures.bolt, { at: [0, 250], scale: 3 }),
    ),
  );
  return feast;
}
