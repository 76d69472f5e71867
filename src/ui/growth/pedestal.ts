import type { Node } from '#engine/node';
import { fieldTypes, node, type Place, part, sprite } from '#engine/prefab';
import { stopTweens, tween } from '#engine/time/tween';
import { burst } from '#ui/growth/burst';
import { basecomponent } from '#ui/nodes/basecomponent';

const FLOAT = 6;
const GROWING = 0x620;
const breath = { ease: 'sineInOut' } as const;

/** Shows a thing that can be upgraded, floating in a light; `grow` plays the effect of an upgrade. */
export class pedestal extends basecomponent {
  node_light!: Node;
  /** The thing itself. */
  node_grown!: Node;
  #resting = 255;

  override onLoad(): void {
    super.onLoad();
    this.#resting = this.node_light.opacity;
    tween(this.node_grown).to(1.2, { y: FLOAT }, breath).to(1.2, { y: 0 }, breath).forever().start();
  }

  grow(): void {
    const { node_light: light, node_grown: grown } = this;
    for (const node of [light, grown]) stopTweens(node, GROWING);
    tween(light)
      .to(0.1, { opacity: 255, scale: 1.12 })
      .delay(0.3)
      .to(0.4, { opacity: this.#resting, scale: 1 })
      .start(GROWING);
    tween(grown).to(0.12, { scale: 1.12 }).to(0.28, { scale: 1 }, breath).start(GROWING);
    burst(this.node);
  }
}

fieldTypes.pedestal = pedestal;

/** Named `pedestal_...` it fills the field of the same name. `light`: colour of the light behind. */
export const growing = (name: string, { light = 0xff8040, ...place }: Place & { light?: number }, ...grown: Node[]) =>
  node(
    name,
    { ...place, with: part(pedestal) },
    node(
      'node_light',
      { opacity: 130 },
      sprite('', 'effect/rays', { size: [520, 520], color: 0xffe9b0 }),
      sprite('', 'effect/glow', { size: [430, 430], color: light }),
    ),
    node('node_grown', {}, ...grown),
  );
