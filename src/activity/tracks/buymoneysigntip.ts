import { activitymamanager } from '#activity/running/activitymamanager';
import type { Step } from '#activity/tracks/trackpage';
import { TOPUP_MSG } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import type { TrackRecord } from '#net/link/protocol';
import { caption } from '#ui/blocks';
import type { Goods } from '#ui/goods/goods';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';
import { goodsIn } from '#ui/rewards/columns';
import { nowPrice, oldPrice } from '#ui/rewards/prices';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/buymoneysigntip': buymoneysigntip;
  }
}

const activities = activitymamanager.instance;
/** Kind of activity with missions, whose goals are in another column than numbers of items. */
const MISSIONS = 320;

/** Sells the second track: shows all its rewards, and those that the player has reached already. */
export class buymoneysigntip extends basetip {
  lv_all!: goodslist;
  text_reached!: Label;
  lv_reached!: goodslist;
  text_original!: Label;
  btn_charge!: Button;

  override receive({ actID, extraID }: { actID: number; extraID: number }): void {
    const { cost: topupID } = activities.getActivityExtraConfig(extraID)[1] ?? {};
    const { nowCost = 0, originCost = 0 } = clientdb.instance.getData('topupgiftpack')?.[topupID] ?? {};
    const goal = activities.getActivityConfigByID(actID)?.tp === MISSIONS ? 'condNum' : 'itemNum';
    const steps: Step[] = Object.values(activities.getActivityCaseConfig(actID));
    const record = (): Partial<TrackRecord> => activities.getActivityDB()[actID] ?? {};
    this.lv_all.showGoods(total(steps));
    const reached = total(steps.filter((step) => (record().accu ?? 0) >= step[goal]));
    this.text_reached.text = reached.length ? text(203999) : '';
    this.lv_reached.showGoods(reached);
    if (!reached.length) this.frame!.fit(this.lv_reached.node, 0);
    caption(this.btn_charge, nowPrice(nowCost));
    this.text_original.text = oldPrice(originCost);
    this.onPress(this.btn_charge, () => playerdata.instance.usePaidCurrencyToBuy({ topupID, actID }));
    const check = () => {
      if (record().state) this.hide();
    };
    this.addEvt(TOPUP_MSG.ACTIVITY_TOPUP, check);
    check();
  }
}

/** The rewards of these steps together, with one entry for each item. */
function total(steps: readonly Step[]): Goods[] {
  const counts: Record<number, number> = {};
  for (const { id, count = 0 } of steps.flatMap((step) => goodsIn(step, 'buyRewardID#', 'buyRewardNum#')))
    counts[id] = (counts[id] ?? 0) + count;
  return Object.entries(counts).map(([id, count]) => ({ id: Number(id), count }));
}
