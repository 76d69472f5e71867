import { inBattle } from '#battle/mainline/samplebattle';
import { endOf } from '#battle/result/battleend';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { type Samples, sampleGoods } from '#ui/sampling';

const tips = tipsmanager.instance;

export default {
  'prefab/gather/tips/revivetip': () => inBattle(() => tips.showTip('prefab/gather/tips/revivetip', () => {})),
  'prefab/gather/tips/gameover': () =>
    inBattle((battle) => {
      const rewards = sampleGoods(8).map(({ id, count = 1 }, i) => ({
        objectID: id,
        objectCount: count,
        isFirst: +(i < 3),
      }));
      tips.showTip('prefab/gather/tips/gameover', { ...endOf(battle), isWon: true, rewards });
    }),
  'prefab/gather/tips/statistica': () =>
    inBattle(({ state, skillPool }) => {
      for (const offer of skillPool.getThreeRandomValues()) skillPool.addSkill(offer);
      for (const id of skillPool.mySkill.keys()) state.addStatistica(id, 300 * (id % 100));
      tips.showTip('prefab/gather/tips/statistica', state.statistica);
    }),
} satisfies Samples;
