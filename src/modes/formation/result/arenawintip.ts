import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Result } from '#modes/formation/formationmode';
import type { leaderface } from '#modes/formation/result/leaderface';
import type { Drop } from '#ui/goods/goods';
import type { goodslist } from '#ui/lists/goodslist';
import { countUp } from '#ui/nodes/countup';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/battle/arenawintip': arenawintip;
  }
}

declare module '#modes/formation/formationmode' {
  interface Answer {
    /** The player's place before and after it; 0: he had none. */
    readonly oldRank?: number;
    readonly rank?: number;
    /** The daily reward of the place. */
    readonly daily?: readonly Drop[];
  }
}

/** A victory over another player: both of them, and the place that it won. */
export class arenawintip extends basetip {
  leader_ours!: leaderface;
  leader_theirs!: leaderface;
  text_ours!: Label;
  text_theirs!: Label;
  text_rank!: Label;
  text_before!: Label;
  text_rewards!: Label;
  lv_rewards!: goodslist;

  override receive({ plates: [ours, theirs], oldRank = 0, rank = oldRank, dropData = [], daily = [] }: Result): void {
    this.leader_ours.show(ours.leader);
    this.leader_theirs.show(theirs.leader);
    this.text_ours.text = ours.name;
    this.text_theirs.text = theirs.name;
    this.text_before.text = oldRank > rank ? text(121061, oldRank) : '';
    countUp(this.text_rank, oldRank || rank, rank, 0.8, (place) => text(121061, Math.round(place)));
    if (!dropData.length) this.text_rewards.text = '排名奖励';
    this.lv_rewards.showDrops(dropData.length ? dropData : daily);
  }
}
