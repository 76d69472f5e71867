import { type RechargeRow, recharge } from '#activity/goals/recharge';
import { rewardstip } from '#activity/offers/rewardstip';
import { text } from '#data/text';
import { Server } from '#net/link/csdefmanager';
import type { RechargeRecord } from '#net/link/protocol';
import { goodsIn } from '#ui/rewards/columns';
import { leaf } from '#ui/rewards/leads';
import type { Goal } from '#ui/rewards/progressrow';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/dailyrechargetip': dailyrechargetip;
  }
}

/** Rewards for the sum of a day's recharges. */
export class dailyrechargetip extends rewardstip<RechargeRow, RechargeRecord> {
  protected override note(): string {
    return text(204041) + text(203989, this.record.accu ?? 0);
  }

  protected override entries(): Goal[] {
    const { accu = 0, awardNum = {} } = this.record;
    return this.rows.map((row, i) => ({
      lead: leaf('今日', row.Recharge_number),
      title: text(204042, row.Recharge_number),
      progress: [accu, row.Recharge_number],
      goods: goodsIn(row),
      taken: !!awardNum[i + 1],
      claim: () => Server.ActivityDaily.takeTopupAccuAward(this.activity.activity, i + 1, 0),
      ...recharge,
    }));
  }
}
