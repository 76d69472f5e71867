import { clientdb } from '#data/tables/clientdb';
import { playerdata } from '#main/player/playerdata';
import { goodsIn } from '#ui/rewards/columns';
import { present } from '#ui/rewards/leads';
import type { Pack } from '#ui/rewards/packrow';
import type { Gated } from '#ui/rewards/rowgate';

/** A row of an activity that sells gift packs. */
export interface PackRow extends Gated {
  number_1: number;
  giftId: number;
  buyCount: number;
  quality?: number;
}

/** What a list shows of a gift pack, which costs paid diamonds. Empty if the pack is missing in the tables. */
export function giftPack(actID: number, { number_1, giftId, buyCount, quality }: PackRow, bought = 0): Pack[] {
  const gift = clientdb.instance.getGiftRewardByGiftPack(giftId);
  if (!gift) {
    console.warn(`activity ${actID}: no gift pack ${giftId}`);
    return [];
  }
  const { nowCost = 0, originCost = 0 } = clientdb.instance.getData('topupgiftpack')?.[gift.cost] ?? {};
  return [
    {
      lead: present(quality ?? gift.type),
      title: gift.name,
      goods: goodsIn(gift, 'item#', 'num#'),
      price: nowCost,
      oldPrice: originCost,
      bought,
      most: buyCount,
      buy: () => playerdata.instance.usePaidCurrencyToBuy({ topupID: gift.cost, actID, packageID: number_1 }),
    },
  ];
}
