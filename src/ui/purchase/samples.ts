import { DIAMOND } from '#data/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const tips = tipsmanager.instance;

export default {
  'prefab/cruise/buytimestip': () =>
    tips.showTip('prefab/cruise/buytimestip', {
      curTimes: 188,
      maxTimes: 200,
      costId: DIAMOND,
      costNum: 20,
      maxCount: 30,
    }),
} satisfies Samples;
