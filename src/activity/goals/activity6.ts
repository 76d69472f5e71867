import { type CountRow, countGoal, inOrder } from '#activity/goals/countgoal';
import { listpage } from '#activity/hub/listpage';
import { Server } from '#net/link/csdefmanager';
import type { CountsRecord } from '#net/link/protocol';
import type { Goal } from '#ui/rewards/progressrow';
import { phaseTime } from '#ui/rewards/timeleft';

/** Counts what the player does in the days of a round. */
export class activity6 extends listpage<CountRow & { type: number; number: number }, CountsRecord> {
  protected override readonly timeLeft = phaseTime;

  protected override entries(): Goal[] {
    const { record } = this;
    return inOrder(this.rows, (row) => !!record[row.number_1]?.awardNum).map(({ type, number, ...row }) => ({
      ...countGoal(type, record[row.number_1]?.accu ?? 0, number, row),
      taken: !!record[row.number_1]?.awardNum,
      claim: () => Server.ActivityDaily.takeJoinTimeAward(this.viewInfo.activity, row.number_1, 0),
    }));
  }
}
