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
} satisfies Samples;
