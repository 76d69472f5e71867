import type { Cost } from '#data/tools/costs';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, label, type Place, part, richtext, sprite } from '#engine/prefab';
import type { RichText } from '#engine/text/richtext';
import { Button } from '#engine/touch/button';
import { colour } from '#ui/blocks';
import { countOf } from '#ui/icons/recordof';
import { stockText } from '#ui/icons/stocktext';
import { basecomponent } from '#ui/nodes/basecomponent';
import { uihelper } from '#ui/uihelper';

/** Heights on the button, as shares of its own height. */
const WORDS = 0.2;
const PRICE = -0.16;

/** The price on a button: the thing, how much of it the player has, and how much a press costs. */
export class pricetag extends basecomponent {
  img_thing!: Sprite;
  text_price!: RichText;
  #cost: Cost | undefined;

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  /** Without a cost it hides, and the button's text moves to the middle. */
  show(cost?: Cost): void {
    const button = this.node.parent!;
    this.#cost = cost;
    this.node.active = !!cost;
    button.find('text_btn')!.y = cost ? WORDS * button.height : 5;
    if (!cost) return;
    this.img_thing.picture = uihelper.instance.getIconResByID(cost.itemId);
    this.redraw();
  }

  override redraw(): void {
    if (this.#cost) this.text_price.text = stockText(countOf(this.#cost.itemId), this.#cost.need, 'night');
  }
}

fieldTypes.price = pricetag;

/** A button with a price. `price`: name of its `pricetag`; as `price_...` it fills the field of the same name. */
export const pricedButton = (
  name: string,
  words: string | number,
  look: 'gold' | 'jade',
  price: string,
  { width = 300, height = 108, ...place }: Place & { width?: number; height?: number } = {},
): Node =>
  sprite(
    name,
    `ui/button/${look}`,
    { ...place, size: [width, height], with: part(Button) },
    label('text_btn', words, {
      at: [0, WORDS * height],
      size: [width - 32, 36],
      fontSize: 28,
      bold: true,
      color: look === 'gold' ? colour.onGold : colour.onJade,
    }),
    priceTag(price, { at: [0, PRICE * height] }),
  );

const priceTag = (name: string, place: Place): Node =>
  sprite(
    name,
    'ui/pill/dark',
    {
      size: [0, 34],
      ...place,
      with: [part(Layout, { type: 'row', resize: 'container', left: 12, right: 14, spacingX: 4 }), part(pricetag)],
    },
    sprite('img_thing', '', { size: [32, 32] }),
    richtext('text_price', '', { fontSize: 22, bold: true, color: colour.cream }),
  );
