import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const sale = { itemId: 40102, itemNum: 40, costId: 43002, maxCount: 10 };

export default {
  'prefab/market/marketbuytip': () =>
    tipsmanager.instance.showTip('prefab/market/marketbuytip', {
      ...sale,
      goodsData: {},
      costNum: 40,
      alsoCosts: { itemId: 40110, need: 20 },
      limit: '今日可买10次',
    }),
  'prefab/market/marketbuytip3': () =>
    tipsmanager.instance.showTip('prefab/market/marketbuytip3', {
      ...sale,
      goodsData: { prices: [{ timeMin: 1, timeMax: 0, diamond: 60 }], alreadyTimes: 2 },
    }),
} satisfies Samples;
