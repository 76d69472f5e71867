import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/activity/supersalechoosetip': () =>
    tipsmanager.instance.showActivitySuperSaleChooseTip({
      heroList: [10035, 10036, 10037, 10038],
      chooseId: 10036,
      callBack: console.log,
    }),
} satisfies Samples;
