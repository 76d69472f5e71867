import { STAMINA_PILL } from '#data/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { sampleGoods, sampleStack } from '#ui/sampling';

const tips = tipsmanager.instance;

export default {
  'prefab/tips/choosetip': () => tips.showChooseTip(sampleGoods(4), console.log),
  'prefab/tips/onekeytip': () => tips.showOneKeyTip(4, sampleStack(STAMINA_PILL, 12), console.log, 5),
  'prefab/tips/onekeychoosetip': () => tips.showOneKeyChooseTips(sampleStack(42141, 150), console.log),
  'prefab/activity/optionalitemstip': () => {
    const list = sampleGoods(7).map(({ id, count = 1 }, i) => ({ objectID: id, objectNum: count, isChose: i === 2 }));
    tips.showOptionalItemsTip({ canChoiceList: list }, console.log);
  },
} satisfies Samples;
