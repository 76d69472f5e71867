import { inBattle, startSample } from '#battle/entry/samplebattle';
import { endOf } from '#battle/result/battleend';
import { GOLD_BEAST } from '#modes/goldboss/battletype';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { type Samples, sampleGoods } from '#ui/sampling';

const tips = tipsmanager.instance;
const start = { battleType: GOLD_BEAST, mapId: 0, seed: 1 };
const begin = () => startSample(start);

export default {
  goldbosshud: begin,
  goldbossline: begin,
  'prefab/tips/randomskillstip': () => tips.showRandomskillstip(start),
  'prefab/goldboss/goldbossendtips': () =>
    inBattle((battle) => {
      const rewards = sampleGoods(3).map(({ id, count = 1 }) => ({ objectID: id, objectCount: count }));
      const score = { value: 37, best: 36 };
      tips.showTip('prefab/goldboss/goldbossendtips', { ...endOf(battle), chapter: 10, score, rewards });
    }),
} satisfies Samples;
