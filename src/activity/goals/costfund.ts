import { type CountRow, countGoal, inOrder } from '#activity/goals/countgoal';
import { listpage } from '#activity/hub/listpage';
import { DIAMOND } from '#data/goods';
import { text } from '#data/text';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Label } from '#engine/text/label';
import { Server } from '#net/link/csdefmanager';
import type { CostFundRecord } from '#net/link/protocol';
import { recordOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Goal } from '#ui/rewards/progressrow';
import { phaseTime } from '#ui/rewards/timeleft';

export interface FundRow extends CountRow {
  condType: number;
  condParam: number;
}

/** Pays for what the player does, once he has spent enough. */
export class costfund extends listpage<FundRow, CostFundRecord, { costNum: number }> {
  bar_spent!: ProgressBar;
  text_spent!: Label;
  protected override readonly timeLeft = phaseTime;

  override updateView(): void {
    super.updateView();
    const [spent, cost] = this.#spent;
    this.text_spent.text = `${recordOf(DIAMOND)?.getBase().name} ${spent}/${cost}`;
    this.bar_spent.progress = Math.min(spent / cost, 1);
  }

  /** If no cost is configured, the fund can't be opened. */
  get #spent(): [spent: number, cost: number] {
    return [this.record.accu ?? 0, this.extras[1]?.costNum ?? Number.POSITIVE_INFINITY];
  }

  protected override entries(): Goal[] {
    const { value = 0, reward = {} } = this.record;
    const [spent, cost] = this.#spent;
    return inOrder(this.rows, (row) => !!reward[row.number_1]).map(({ condType, condParam, ...row }) => ({
      ...countGoal(condType, value, condParam, row),
      taken: !!reward[row.number_1],
      locked: spent < cost,
      claim: () => {
        if (spent >= cost) Server.ActivityDaily.takeCostFundRebate(this.viewInfo.activity, row.number_1);
        else tipsmanager.instance.flyMsg(text(204211));
      },
    }));
  }
}
