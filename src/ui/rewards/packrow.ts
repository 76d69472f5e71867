import { PAID_DIAMOND } from '#data/goods';
import { text } from '#data/text';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { colour, goldButton, paperText } from '#ui/blocks';
import { ACTION, type Contents, rewardcell, rewardRow } from '#ui/rewards/rewardcell';
import { uihelper } from '#ui/uihelper';

export interface Pack extends Contents {
  /** The text behind the title, instead of how many are left. */
  note?: string;
  /** Id of the currency, and the price; 0: it is free. */
  currency?: number;
  price: number;
  /** The price before a discount. */
  oldPrice?: number;
  bought: number;
  /** How often it can be bought. */
  most: number;
  buy(): void;
}

/** Goods for a price. */
export class packrow extends rewardcell {
  btn_buy!: Button;
  btn_draw!: Button;
  img_price!: Sprite;
  text_price!: Label;
  node_original!: Node;
  img_original!: Sprite;
  text_original!: Label;
  img_strike!: Sprite;

  setData(pack: Pack): void {
    const { title, currency = PAID_DIAMOND, price, oldPrice = 0, bought, most, buy } = pack;
    const left = Math.max(0, most - bought);
    const { note = `${text(203869)}: ${left}/${most}` } = pack;
    const look = !left ? 'taken' : price > 0 ? 'waits' : 'ready';
    this.fill(pack, look, `<color=#8a6a44>${note}</color>`);
    this.seal(left ? '' : text(120013), title);
    this.btn_buy.node.active = left > 0 && price > 0;
    this.btn_draw.node.active = left > 0 && price <= 0;
    this.node_original.active = left > 0 && price > 0 && oldPrice > price;
    this.img_price.picture = this.img_original.picture = uihelper.instance.getIconResByID(currency);
    this.text_price.text = price;
    this.text_original.text = oldPrice;
    this.img_strike.node.width = 38 + this.text_original.node.width;
    for (const button of [this.btn_buy, this.btn_draw]) this.onPress(button, buy);
  }
}

const FADED = 0x8a6a44;

/** A button with a word above a price; `img_price` and `text_price` show the price. */
export const priceButton = (name: string, word: string | number, place: Place) =>
  sprite(
    name,
    'ui/button/jade',
    { ...place, size: [160, 100], with: part(Button) },
    label('', word, { at: [0, 22], size: [128, 34], fontSize: 27, bold: true, color: colour.onJade }),
    sprite(
      '',
      'ui/pill/dark',
      {
        at: [0, -14],
        size: [0, 34],
        with: part(Layout, { type: 'row', resize: 'container', left: 10, right: 14, spacingX: 4 }),
      },
      sprite('img_price', '', { size: [30, 30] }),
      label('text_price', '', { fontSize: 22, bold: true, color: colour.cream }),
    ),
  );

export const packRow = () =>
  rewardRow(
    'packrow',
    { with: part(packrow) },
    {},
    node(
      'node_original',
      { at: [ACTION, 51] },
      paperText('', 129011, { at: [-48, 0], fontSize: 20, color: FADED }),
      sprite('img_original', '', { at: [-8, 0], size: [28, 28] }),
      paperText('text_original', '', { at: [10, 0], anchor: [0, 0.5], fontSize: 21, bold: true, color: FADED }),
      sprite('img_strike', 'ui/mask/white', {
        at: [-24, 0],
        anchor: [0, 0.5],
        size: [60, 3],
        color: colour.cinnabar,
      }),
    ),
    priceButton('btn_buy', 105059, { at: [ACTION, -18] }),
    goldButton('btn_draw', 108006, { at: [ACTION, 0], width: 160 }),
  );
