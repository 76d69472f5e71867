import { DAYS, daysLeft, daysSince } from '#activity/funds/thirtydays';
import { activitymamanager } from '#activity/running/activitymamanager';
import { activitytip } from '#activity/running/activitytip';
import { isOpenToday } from '#activity/running/waits';
import { TOPUP_MSG } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, MonthFundRecord } from '#net/link/protocol';
import { caption } from '#ui/blocks';
import type { goodslist } from '#ui/lists/goodslist';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';
import { nowPrice, oldPrice } from '#ui/rewards/prices';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/monthfundtip': monthfundtip;
  }
}

const activities = activitymamanager.instance;

/** Bought once, it pays a reward a day for thirty days. */
export class monthfundtip extends activitytip<{ ID: number }, MonthFundRecord> {
  text_day!: Label;
  lv_reward!: goodslist;
  text_original!: Label;
  btn_active!: Button;
  btn_reward!: Button;
  text_taken!: Label;

  override receive(activity: ActivityControlRecord): void {
    super.receive(activity);
    this.onPress(this.btn_active, () => {
      const { activity: actID } = activity;
      if (this.#pack) playerdata.instance.usePaidCurrencyToBuy({ topupID: this.#pack.ID, actID });
    });
    this.onPress(this.btn_reward, () => Server.ActivityDaily.takeMonthFund(activity.activity, this.#day));
    uihelper.instance.eftBtn(this.btn_reward.node).show(true);
    this.addEvt(TOPUP_MSG.ACTIVITY_TOPUP, () => tipsmanager.instance.flyMsg(text(203921)));
  }

  get #pack() {
    const { cost } = activities.getActivityExtraConfig(this.activity.extra)[1] ?? {};
    return clientdb.instance.getData('topupgiftpack')?.[cost];
  }
  /** The day that pays now, from 1. */
  get #day(): number {
    return Math.min(daysSince(this.record.buy_time ?? 0) + 1, DAYS);
  }

  protected override draw(): void {
    const { buy_time: bought = 0, reward_time: taken = 0 } = this.record;
    const isOpen = isOpenToday(taken);
    this.text_day.text = bought ? text(203992, daysLeft(bought, taken)) : text(203636) + this.activity.activity_name;
    this.lv_reward.showGoods(goodsIn(this.rows.find(({ ID }) => ID === this.#day) ?? {}));
    const { nowCost = 0, originCost = 0 } = this.#pack ?? {};
    caption(this.btn_active, nowPrice(nowCost));
    this.text_original.text = bought ? '' : oldPrice(originCost);
    this.btn_active.node.active = !bought;
    this.btn_reward.node.active = bought > 0 && isOpen;
    this.text_taken.text = bought && !isOpen ? text(144017) : '';
  }
}
