import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { fieldTypes, label, nested, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { colour, paperText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { uihelper } from '#ui/uihelper';

/** Sells a privilege card for paid diamonds. */
export class cardoffer extends basecomponent {
  btn_buy!: Button;
  text_cost!: Label;
  text_original!: Label;

  /** Number of its gift pack. */
  sell(topupID: number): void {
    const pack = clientdb.instance.getData('topupgiftpack')?.[topupID];
    this.text_cost.text = pack?.nowCost ?? '';
    this.text_original.text = pack ? `${text(129011)} ${pack.originCost}` : '';
    this.onPress(this.btn_buy, () => playerdata.instance.usePaidCurrencyToBuy({ topupID }));
  }
}

fieldTypes.offer = cardoffer;

/** Named `offer_...` it is bound. */
export const cardOffer = (name: string, look: 'gold' | 'jade', title: string, place: Place): Node =>
  nested(
    name,
    () =>
      node(
        'cardoffer',
        { with: part(cardoffer) },
        paperText('text_original', '', { at: [0, 72], fontSize: 21, color: 0x8a6a44 }),
        sprite(
          'btn_buy',
          `ui/button/${look}`,
          { size: [296, 108], with: part(Button) },
          label('', title, {
            at: [0, 24],
            fontSize: 29,
            bold: true,
            color: look === 'gold' ? colour.onGold : colour.onJade,
          }),
          sprite(
            '',
            'ui/pill/dark',
            { at: [0, -16], size: [110, 38] },
            sprite('', uihelper.instance.getIconResByID(commondefine.ITEM_DIAMOND_BUY), {
              at: [-28, 0],
              size: [32, 32],
            }),
            label('text_cost', '', { at: [16, 0], fontSize: 25, bold: true, color: colour.cream }),
          ),
        ),
      ),
    place,
  );
