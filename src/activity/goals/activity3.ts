import { type RechargeRow, recharge } from '#activity/goals/recharge';
import { listpage } from '#activity/hub/listpage';
import { text } from '#data/text';
import { Server } from '#net/link/csdefmanager';
import type { SingleRechargeRecord } from '#net/link/protocol';
import { goodsIn } from '#ui/rewards/columns';
import { leaf } from '#ui/rewards/leads';
import type { Goal } from '#ui/rewards/progressrow';
import { isRowOpen } from '#ui/rewards/rowgate';

/** Rewards for single recharges of a certain amount, each a limited number of times. */
export class activity3 extends listpage<RechargeRow, SingleRechargeRecord> {
  protected override entries(): Goal[] {
    const { complete = {}, awardNum = {} } = this.record;
    return this.rows
      .filter((row) => isRowOpen(row, 'paired'))
      .sort((a, b) => a.number_1 - b.number_1)
      .map(({ number_1, Recharge_number: amount, number_of_times: most, ...row }) => {
        const claimed = awardNum[number_1] ?? 0;
        return {
          lead: leaf('单笔', amount),
          title: text(132003, amount),
          progress: [claimed, most],
          goods: goodsIn(row),
          taken: claimed >= most,
          ready: (complete[amount] ?? 0) > claimed,
          goesOn: (complete[amount] ?? 0) < most,
          claim: () => Server.ActivityDaily.takeTopupOnceAward(this.viewInfo.activity, number_1, 0),
          ...recharge,
        };
      });
  }
}
