import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { Worn } from '#growth/souls/artifactmanager';
import { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { uihelper } from '#ui/uihelper';

/** The war souls of the hero in a place; two of one kind show the suit that they form. */
export class soulplace extends basecomponent {
  img_ground!: Sprite;
  img_suit!: Sprite;
  node_souls!: Node;

  show(souls: Worn['data'], isManned: boolean): void {
    const [one, other] = [1, 2].map((type) => souls[type]);
    const suitId = one?.getBase().suitId;
    const suit =
      suitId && suitId === other?.getBase().suitId ? clientdb.instance.getData('artifactsuit')?.[suitId] : undefined;
    this.img_ground.grey = !isManned;
    this.img_suit.node.active = !!suit;
    if (suit) this.img_suit.picture = uihelper.instance.getIconResByCode(suit.suitIcon);
    for (const [i, soul] of [one, other].entries()) {
      const icon = this.node_souls.children[i].getComponent(c_icon)!;
      icon.node.active = !!soul && !suit;
      if (soul) icon.setItem(soul);
      icon.setNoClicking();
    }
  }
}

export const soulPlace = (x: number): Node =>
  node(
    'souls',
    { at: [x, 0], with: part(soulplace) },
    sprite('img_ground', 'ui/disc/4', { size: [84, 84] }),
    sprite('img_suit', '', { size: [62, 62] }),
    node(
      'node_souls',
      {},
      itemIcon('soul', { at: [-15, 14], scale: 0.44 }),
      itemIcon('soul', { at: [15, -14], scale: 0.44 }),
    ),
  );
