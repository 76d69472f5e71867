import { BREAK_PILL } from '#data/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { sampleGoods, sampleStack } from '#ui/sampling';

const tips = tipsmanager.instance;

export default {
  'prefab/common/getrewardtip': () =>
    tips.showGetRewardTip(sampleGoods(13).map(({ id, count = 1 }) => ({ objectID: id, objectCount: count }))),
  'prefab/tips/confirmrewardtip': () =>
    tips.showConfirmRewardTip(() => {}, sampleGoods(3), '进度宝箱', '活跃度达到60可领取', 1),
  'prefab/tips/rewardpreviewtip': () => tips.showRewardPreviewTip('通关后有机会获得以下奖励', sampleGoods(7)),
  'prefab/sevenday/boxrewardtip': () =>
    tips.showBoxRewardTip(
      sampleGoods(4).map(({ id, count = 1 }) => ({ itemID: id, itemNum: count })),
      '完成全部目标后开启',
    ),
  'prefab/tips/iconinfotip': () => tips.showIconInfoTip(sampleStack(BREAK_PILL, 36), true),
} satisfies Samples;
