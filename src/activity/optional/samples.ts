import { tipsmanager } from '#ui/popups/tipsmanager';
import { type Samples, sampleGoods } from '#ui/sampling';

export default {
  'prefab/activity/activitychoosetip37': () =>
    tipsmanager.instance.showTip('prefab/activity/activitychoosetip37', {
      goods: sampleGoods(9),
      chosen: [2, 5, 0, 0],
      choose: console.log,
    }),
} satisfies Samples;
