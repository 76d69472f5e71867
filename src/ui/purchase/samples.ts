import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const tips = tipsmanager.instance;

export default {
  'prefab/cruise/buytimestip': () =>
    tips.showTip('prefab/cruise/buytimestip', {
      curTimes: 188,
      maxTimes: 200,
      costId: 43002,
      costNum: 20,
      maxCount: 30,
    }),
  'prefab/tips/buytip': () => tips.showBuyTip('是否花费50结晶购买一次扫荡？', '今日剩余购买次数：3', console.log, 3),
} satisfies Samples;
