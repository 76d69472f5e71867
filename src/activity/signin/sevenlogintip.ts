import { activitymamanager } from '#activity/running/activitymamanager';
import { sevendaybtn } from '#activity/sevenday/sevendaybtn';
import { CITY_MSG, NET_EVT, UI_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, ActivityRows } from '#net/link/protocol';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';
import { goodsIn } from '#ui/rewards/columns';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/sevenlogintip': sevenlogintip;
  }
}

const activities = activitymamanager.instance;

/** A gift for each of the first seven days; those of earlier days wait. */
export class sevenlogintip extends basetip {
  node_day!: Node;
  text_desc!: Label;
  lv_reward!: goodslist;
  btn_reward!: Button;
  /** Why there is no button. */
  text_state!: Label;
  #activity!: ActivityControlRecord;
  #chosen = 0;

  override receive(activity: ActivityControlRecord): void {
    this.#activity = activity;
    this.redrawOn(NET_EVT.ACTIVITY_TAKE_LOGIN_GIFT, CITY_MSG.RED_POINT, UI_EVT.RECORDS_RENEWED);
    this.onPress(this.btn_reward, () => Server.ActivityDaily.takeLoginGift(activity.activity, this.#chosen));
    this.node_day.children.forEach((day, i) => {
      this.onPress(day, () => {
        this.#chosen = i + 1;
        this.redraw();
      });
    });
  }

  override redraw(): void {
    const { activity } = this.#activity;
    const rows: ActivityRows = activities.getActivityCaseConfig(activity);
    const { day = 0, take = [] } = activities.getActivityDB()[activity] ?? {};
    const today = Math.min(day, Object.keys(rows).length);
    const taken: number[] = Object.values(take);
    this.#chosen ||= Math.max(today, 1);
    const canTake = (one: number) => one <= today && !taken.includes(one);
    this.node_day.children.forEach((node, i) => {
      const row = rows[i + 1];
      node.active = !!row;
      if (!row) return;
      node.getComponent(sevendaybtn)!.show(i + 1, {
        gift: row.rewardid1,
        isLocked: i + 1 > today,
        isChosen: i + 1 === this.#chosen,
        waits: canTake(i + 1),
      });
    });
    this.text_desc.text = text(153004, this.#chosen) + text(109009);
    this.lv_reward.showGoods(goodsIn(rows[this.#chosen]));
    const isOpen = canTake(this.#chosen);
    this.btn_reward.node.active = isOpen;
    this.text_state.text = isOpen ? '' : text(this.#chosen > today ? 204104 : 203395);
  }
}
