import { inBattle } from '#battle/entry/samplebattle';
import { endOf, type Mate } from '#battle/result/battleend';
import { SEX_TYPE } from '#data/commondefine';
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
  'prefab/gather/tips/gameover_team': () =>
    inBattle((battle) => {
      const rewards = sampleGoods(2).map(({ id, count = 1 }) => ({ objectID: id, objectCount: count }));
      const mates = [
        { roleID: 11_900_002, name: '沈星河', look: [1, SEX_TYPE.BOY, 4, [192_003]], kills: 214, life: 0.7 },
        { roleID: 10_900_003, name: '桃夭', look: [1, SEX_TYPE.GIRL, 2, [192_005]], kills: 188, life: 0.35 },
      ] satisfies Mate[];
      tips.showTip('prefab/gather/tips/gameover_team', { ...endOf(battle), isWon: true, mates, rewards });
    }),
  'prefab/gather/tips/statistica': () =>
    inBattle(({ state, skillPool }) => {
      for (const offer of skillPool.getThreeRandomValues()) skillPool.addSkill(offer);
      for (const id of skillPool.mySkill.keys()) state.addStatistica(id, 300 * (id % 100));
      tips.showTip('prefab/gather/tips/statistica', state.statistica);
    }),
} satisfies Samples;
