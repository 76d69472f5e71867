import { listpage } from '#activity/hub/listpage';
import type { Button } from '#engine/touch/button';
import type { TrackRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn, missionState } from '#ui/rewards/columns';
import type { Tracks } from '#ui/rewards/trackrow';

/** A step asks for a number of items or for a mission; the columns of the other are missing. */
export interface Step {
  number_1: number;
  itemID: number;
  itemNum: number;
  condType: number;
  condNum: number;
}
export type Goal = 'itemNum' | 'condNum';

/** Each step pays twice: to everybody, and to those who have opened the second track. */
export abstract class trackpage extends listpage<Step, TrackRecord, { pageid: number }> {
  btn_lock!: Button;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_lock, this.unlock);
  }

  override updateView(): void {
    super.updateView();
    this.btn_lock.node.active = !this.record.state;
  }

  protected unlock(): void {
    const { activity: actID, extra: extraID } = this.viewInfo;
    tipsmanager.instance.showBuyMoneySignTip({ actID, extraID });
  }

  protected stageOf({ number_1 }: Step): number {
    return this.record.awardNum?.[number_1] ?? 0;
  }

  /** The rewards of a step, and the player's progress; `goal`: the column with the number that it asks for. */
  protected track(step: Step, goal: Goal): Omit<Tracks, 'lead' | 'title' | 'claim'> {
    const { accu = 0, state = 0 } = this.record;
    return {
      goods: goodsIn(step, 'rewardID#', 'rewardNum#'),
      paid: goodsIn(step, 'buyRewardID#', 'buyRewardNum#'),
      progress: [accu, step[goal]],
      stage: this.stageOf(step),
      open: state > 0,
      unlock: () => this.unlock(),
    };
  }

  /** The same for a step that asks for a mission. */
  protected mission(step: Step, goal: Goal): Omit<Tracks, 'lead' | 'claim'> {
    const { accu = 0 } = this.record;
    const reached = accu >= step[goal];
    return { ...this.track(step, goal), ...missionState(step.condType, accu, [step[goal]]), reached };
  }
}
