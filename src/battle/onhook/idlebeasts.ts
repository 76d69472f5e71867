import type { Node } from '#engine/node';
import { node, type Place, part } from '#engine/prefab';
import { features } from '#main/features';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lateBeast, type latemodel } from '#ui/skeletons/latemodel';

/** The two beasts that run along behind the hero. */
export class idlebeasts extends basecomponent {
  #models: latemodel[] = [];

  override onLoad(): void {
    super.onLoad();
    this.#models = this.node.children.map((place) => lateBeast(place, 'run'));
    this.redrawSoon();
  }

  override redraw(): void {
    const codes = features.beasts();
    for (const [i, model] of this.#models.entries()) model.show(codes[i] ?? '');
  }
}

export const idleBeasts = (place: Place): Node =>
  node(
    '',
    { ...place, with: part(idlebeasts) },
    node('', { at: [-32, 62], scale: 0.3 }),
    node('', { at: [-14, -20], scale: 0.36 }),
  );
