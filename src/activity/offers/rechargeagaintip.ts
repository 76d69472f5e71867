import { recharge } from '#activity/goals/recharge';
import { type RechargeDaysRow, rechargeDays } from '#activity/offers/rechargedays';
import { rewardstip } from '#activity/offers/rewardstip';
import { activitymamanager } from '#activity/running/activitymamanager';
import { ask } from '#data/ask';
import { text } from '#data/text';
import { dayOf, momentSeconds } from '#data/tools/calendar';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, RechargeDaysRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';
import { leaf } from '#ui/rewards/leads';
import type { Goal } from '#ui/rewards/progressrow';
import { isRowOpen } from '#ui/rewards/rowgate';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/rechargeagaintip': rechargeagaintip;
  }
}

const activities = activitymamanager.instance;

/** Recharges on several days. All events of this kind share a button, and so they share the popup. */
export class rechargeagaintip extends rewardstip<RechargeDaysRow, RechargeDaysRecord> {
  protected override note(): string {
    const day = 1 + dayOf(ask.serverTime()) - dayOf(momentSeconds(this.activity.start_time));
    return text(205051, this.record.topup?.[day] ?? 0);
  }

  protected override entries(): Goal[] {
    const goals = activities.getAllActivityConfigByTp(this.activity.tp).flatMap(goalsOf);
    return goals.sort((a, b) => Number(a.taken) - Number(b.taken));
  }
}

function goalsOf({ activity }: ActivityControlRecord): Goal[] {
  const record = activities.getActivityDB()[activity] ?? {};
  return Object.values<RechargeDaysRow>(activities.getActivityCaseConfig(activity))
    .filter((row) => isRowOpen(row, 'strict'))
    .sort((a, b) => a.number_1 - b.number_1)
    .map((row) => {
      const { asked, days, taken } = rechargeDays(record, row);
      const goods = goodsIn(row);
      const claim = (choice: number) => Server.ActivityDaily.takeTopupAccuSignInReward(activity, row.day_num, choice);
      return {
        lead: leaf('累计', row.day_num, '天'),
        title: text(205052, row.day_num, asked),
        progress: [taken ? row.day_num : days, row.day_num],
        goods,
        taken,
        claim: () => (row.optional === 1 ? tipsmanager.instance.showChooseTip(goods, claim) : claim(0)),
        ...recharge,
      };
    });
}
