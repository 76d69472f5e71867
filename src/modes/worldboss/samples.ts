import { inBattle, startSample } from '#battle/entry/samplebattle';
import { endOf } from '#battle/result/battleend';
import { WORLD_BOSS } from '#modes/worldboss/battletype';
import { worldbossmanager } from '#modes/worldboss/worldbossmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { type Samples, sampleGoods } from '#ui/sampling';

export default {
  worldbosshud: () => {
    const bossInfo = { bossID: 1, level: 60, hp: 5.6e9, curHp: 3.7e8 };
    worldbossmanager.instance.setBossDB({ status: 1, bossInfo });
    return startSample({ battleType: WORLD_BOSS, mapId: 0, seed: 1 });
  },
  'prefab/worldboss/worldbosswintip': () =>
    inBattle((battle) => {
      const rewards = sampleGoods(3).map(({ id, count = 1 }) => ({ objectID: id, objectCount: count }));
      const score = { value: 128_460_000, best: 0 };
      tipsmanager.instance.showTip('prefab/worldboss/worldbosswintip', {
        ...endOf(battle),
        chapter: 4,
        score,
        rewards,
      });
    }),
} satisfies Samples;
