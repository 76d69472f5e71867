import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import type { petdata } from '#heroes/hero/petdata';
import { colour } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';

/** One of the player's heroes, to be chosen. */
export class personcell extends basecomponent {
  icon_hero!: c_icon;
  node_chosen!: Node;

  show(hero: petdata, isChosen: boolean): void {
    this.icon_hero.setItem(hero);
    this.icon_hero.showNameBottom(2, colour.brown);
    this.node_chosen.active = isChosen;
  }
}

export const personCell = (): Node =>
  node(
    'personcell',
    { size: [118, 160], with: part(personcell) },
    itemIcon('icon_hero', { at: [0, 16], scale: 1.1 }),
    sprite('node_chosen', 'ui/mark/tick', { at: [38, -20], size: [52, 52] }),
  );
