import { text } from '#data/text';
import type { Node } from '#engine/node';
import { nested, node, part, sprite } from '#engine/prefab';
import { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { paperText, smallGoldButton } from '#ui/blocks';
import type { Goods } from '#ui/goods/goods';
import { recordOf } from '#ui/icons/recordof';
import { basecomponent } from '#ui/nodes/basecomponent';
import { goodsShelf, type goodsshelf } from '#ui/rewards/goodsshelf';

const DAYS = [203852, 203853, 203854];

/** One of three days, with its gifts and their names. */
export class giftday extends basecomponent {
  goods_day!: goodsshelf;
  node_names!: Node;
  btn_get!: Button;
  text_state!: Label;

  /** `state`: above 0 the gift was taken, otherwise it can be taken; undefined: the day hasn't come yet. */
  show(day: number, goods: readonly Goods[], state: number | undefined, claim: () => void): void {
    const isTaken = state !== undefined && state > 0;
    const isReady = state !== undefined && !isTaken;
    this.goods_day.show(goods, isTaken);
    this.node_names.parts(Label).forEach((name, i) => {
      name.text = goods[i] ? (recordOf(goods[i].id)?.getBase().name ?? '') : '';
    });
    this.btn_get.node.active = isReady;
    this.text_state.text = isReady ? '' : text(isTaken ? 108004 : DAYS[day - 1]);
    this.onPress(this.btn_get, claim);
  }
}

export const giftDay = (day: number): Node =>
  nested(
    `day_${day}`,
    () =>
      sprite(
        'giftday',
        'ui/row/light',
        { size: [202, 236], with: part(giftday) },
        goodsShelf('goods_day', { at: [-46, 52], step: 92 }),
        node(
          'node_names',
          { at: [0, -10] },
          ...[-46, 46].map((x) => paperText('', '', { at: [x, 0], size: [90, 28], fontSize: 20 })),
        ),
        smallGoldButton('btn_get', 108006, { at: [0, -70], width: 168 }),
        paperText('text_state', '', { at: [0, -70], fontSize: 26, bold: true, color: 0x8d7c62 }),
      ),
    { at: [(day - 2) * 210, 0] },
  );
