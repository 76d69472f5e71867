import type { giver } from '#activity/offers/giver';
import { activitymamanager } from '#activity/running/activitymamanager';
import { activitytip } from '#activity/running/activitytip';
import { clientdb } from '#data/tables/clientdb';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import type { ActivityControlRecord } from '#net/link/protocol';
import { caption } from '#ui/blocks';
import type { goodslist } from '#ui/lists/goodslist';
import type { clock } from '#ui/rewards/clock';
import { goodsIn } from '#ui/rewards/columns';
import { nowPrice, oldPrice } from '#ui/rewards/prices';
import { claimTime } from '#ui/rewards/timeleft';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/petgiftip': petgiftip;
  }
}

/** `ui_id` of gifts with a beast; the others have something that the hero wears. */
const BEAST = 4;

/** A single gift pack, shown with its main object: a beast, or something that the hero wears. */
export class petgiftip extends activitytip<{ giftId: number; showPetID?: number }> {
  giver_gift!: giver;
  clock_time!: clock;
  lv_reward!: goodslist;
  text_original!: Label;
  btn_buy!: Button;
  text_bought!: Label;

  override receive(activity: ActivityControlRecord): void {
    super.receive(activity);
    this.setTitle(activity.activity_name);
    this.clock_time.show(() => claimTime(this.activity));
    this.onPress(this.btn_buy, () => {
      const topupID = this.#gift?.cost ?? 0;
      playerdata.instance.usePaidCurrencyToBuy({ topupID, actID: activity.activity, packageID: 1 });
    });
    this.redrawSoon();
  }

  get #gift() {
    return clientdb.instance.getGiftRewardByGiftPack(this.rows[0]?.giftId ?? 0);
  }

  protected override draw(): void {
    const goods = goodsIn(this.#gift, 'item#', 'num#');
    const worn = clientdb.instance.rows('fashion').map(({ costItem }) => costItem);
    const beast =
      this.activity.ui_id === BEAST && clientdb.instance.find('animalinfo', { ID: this.rows[0]?.showPetID });
    if (beast) this.giver_gift.showBeast(beast);
    else this.giver_gift.show(goods.find(({ id }) => worn.includes(id))?.id);
    this.lv_reward.showGoods(goods);
    const { nowCost = 0, originCost = 0 } = clientdb.instance.getData('topupgiftpack')?.[this.#gift?.cost ?? 0] ?? {};
    const isBought = activitymamanager.instance.packsBought(this.activity.activity)[1] > 0;
    caption(this.btn_buy, nowPrice(nowCost));
    this.text_original.text = isBought ? '' : oldPrice(originCost);
    this.btn_buy.node.active = !isBought;
    this.text_bought.node.active = isBought;
  }
}
