import { type RechargeRow, recharge } from '#activity/goals/recharge';
import { listpage } from '#activity/hub/listpage';
import { text } from '#data/text';
import { Server } from '#net/link/csdefmanager';
import type { RechargeRecord } from '#net/link/protocol';
import { goodsIn } from '#ui/rewards/columns';
import { leaf } from '#ui/rewards/leads';
import type { Goal } from '#ui/rewards/progressrow';
import { isRowOpen } from '#ui/rewards/rowgate';

/** Rewards for the sum of all recharges in a round; those that were claimed come last. */
export class activity4 extends listpage<RechargeRow, RechargeRecord> {
  protected override entries(): Goal[] {
    const { accu = 0, awardNum = {} } = this.record;
    return this.rows
      .filter((row) => isRowOpen(row, 'paired'))
      .map((row): Goal & { number: number } => ({
        number: row.number_1,
        lead: leaf('累计', row.Recharge_number),
        title: text(133004, row.Recharge_number).replace('\n', ''),
        progress: [accu, row.Recharge_number],
        goods: goodsIn(row),
        taken: row.number_1 in awardNum,
        claim: () => Server.ActivityDaily.takeTopupAccuAward(this.viewInfo.activity, row.number_1, 0),
        ...recharge,
      }))
      .sort((a, b) => Number(a.taken) - Number(b.taken) || a.number - b.number);
  }
}
