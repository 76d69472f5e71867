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

/** Clouds over the summit, and lightning: heaven waits for the hero's tribulation. */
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
