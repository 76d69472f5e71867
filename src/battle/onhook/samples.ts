import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { sampleGoods } from '#ui/sampling';

export default {
  'prefab/onhook/hookrewardtip': () =>
    tipsmanager.instance.showOnHookRewardTip(
      sampleGoods(9).map(({ id, count = 1 }) => ({ objectID: id, objectCount: count })),
    ),
} satisfies Samples;
