import { button, scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { type Place, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import type { Goods } from '#ui/goods/goods';
import { itemIcon } from '#ui/icons/itemicon';
import { goodscell } from '#ui/lists/goodslist';
import { pxlistview } from '#ui/lists/pxlistview';

class choicecard extends goodscell {
  node_chosen!: Node;
}

const SIZE = [132, 196] as const;
const SPACING = 8;
const COLUMNS = 4;
const card = () =>
  button(
    'card',
    { size: SIZE, with: part(choicecard) },
    sprite('img_ground', 'ui/row/light', { size: SIZE }),
    sprite('img_box', 'ui/check/off', { at: [0, -70], scale: 0.8 }),
    sprite('node_chosen', 'ui/row/chosen', { size: SIZE }, sprite('', 'ui/check/on', { at: [0, -70], scale: 0.8 })),
    itemIcon('icon_item', { at: [0, 38] }),
  );

/** Objects on cards, from which the player chooses one or several. */
export class choicelist extends pxlistview {
  override cell = card;
  override spacing = SPACING;
  /** True: a tap on an icon explains its object. False: it chooses, like a tap on the card around it. */
  explains = true;

  /** `chosen`: positions in `goods`, -1 for none. */
  showChoices(goods: readonly Goods[], chosen: number | readonly number[], choose: (index: number) => void): void {
    const places = [chosen].flat();
    this.columns = Math.min(COLUMNS, goods.length || 1);
    this.show(goods, choicecard, (made, entry, index) => {
      made.setData(entry);
      made.icon_item.disabledTouch(!this.explains);
      made.node_chosen.active = places.includes(index);
      made.node.getComponent(Button)!.onClick(() => choose(index), this);
    });
  }
}

/** One line of cards; `frame.fitList` makes room for more. */
export const choiceList = (name: string, place: Place & { explains?: boolean }): Node =>
  scroll(name, { as: choicelist, size: [COLUMNS * (SIZE[0] + SPACING), SIZE[1] + SPACING], ...place });

/** Height of two and a half lines. */
export const MOST_CHOICES = 2.5 * (SIZE[1] + SPACING);
