import { DIAMOND, FORGE_STONE, REMAINS } from '#data/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const sale = { itemId: FORGE_STONE, itemNum: 40, costId: DIAMOND, maxCount: 10 };

export default {
  'prefab/market/marketbuytip': () =>
    tipsmanager.instance.showTip('prefab/market/marketbuytip', {
      ...sale,
      goodsData: {},
      costNum: 40,
      alsoCosts: { itemId: REMAINS, need: 20 },
      limit: '今日可买10次',
    }),
  'prefab/market/marketbuytip3': () =>
    tipsmanager.instance.showTip('prefab/market/marketbuytip3', {
      ...sale,
      goodsData: { prices: [{ timeMin: 1, timeMax: 0, diamond: 60 }], alreadyTimes: 2 },
    }),
} satisfies Samples;
