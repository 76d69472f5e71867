import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/market/marketdiamondtip': () => tipsmanager.instance.showBuyDiamondTip(),
  'prefab/market/marketgoldtip': () => tipsmanager.instance.showBuyGoldTip(),
  'prefab/market/marketbuytip': () =>
    tipsmanager.instance.showTip('prefab/market/marketbuytip', {
      goodsData: {},
      itemId: 40102,
      itemNum: 40,
      costId: 43002,
      costNum: 40,
      maxCount: 10,
    }),
} satisfies Samples;
