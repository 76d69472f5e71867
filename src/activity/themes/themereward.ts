import { ALL, type CountRow, countGoal } from '#activity/goals/countgoal';
import { listpage } from '#activity/hub/listpage';
import { activitymamanager } from '#activity/running/activitymamanager';
import { READY, TAKEN } from '#data/goalstate';
import { Server } from '#net/link/csdefmanager';
import type { Goal } from '#ui/rewards/progressrow';

/** The goals of a theme: first the one that counts the others, then those that can be claimed. */
export class themereward extends listpage<CountRow & { condType: number; number: number }> {
  protected override entries(): Goal[] {
    const { activity } = this.viewInfo;
    const progress = activitymamanager.instance.getThemeDB()[activity] ?? {};
    return this.rows
      .map((row) => ({ ...row, ...(progress[row.number_1] ?? { v: 0, s: 0 }) }))
      .sort(
        (a, b) =>
          Number(b.condType === ALL) - Number(a.condType === ALL) ||
          Number(b.s === READY) - Number(a.s === READY) ||
          a.s - b.s ||
          a.condType - b.condType ||
          a.number_1 - b.number_1,
      )
      .map(({ condType, number, v, s, ...row }) => ({
        ...countGoal(condType, v, number, row),
        taken: s === TAKEN,
        claim: () => Server.ThemeAct.takeThemeAward(activity, row.number_1),
      }));
  }
}
