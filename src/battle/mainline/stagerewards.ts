import type { Stage } from '#battle/mainline/levelmanager';
import type { Goods } from '#ui/goods/goods';

export interface StageReward extends Goods {
  /** Only for the first clearing. */
  isFirst: boolean;
}

const list = (ids: readonly number[], counts: readonly number[], isFirst: boolean): StageReward[] =>
  ids.map((id, i) => ({ id, count: counts[i], isFirst })).filter(({ id, count }) => id > 0 && count > 0);

export const firstRewards = (stage: Stage): StageReward[] => list(stage.firstRewardId, stage.firstRewardNum, true);
export const usualRewards = (stage: Stage): StageReward[] => list(stage.rewardPreview, stage.rewardPreviewNum, false);
