import { inBattle } from '#battle/mainline/samplebattle';
import { G_BATTLE_RESULT_TAB, GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { type Samples, sampleGoods } from '#ui/sampling';

const tips = tipsmanager.instance;

export default {
  'prefab/gather/tips/revivetip': () => inBattle(() => tips.showTip('prefab/gather/tips/revivetip', () => {})),
  'prefab/gather/tips/gameover': () =>
    inBattle(() => {
      const result = { battleType: GATHER_BATTLE_TYPE.测试, battleResult: G_BATTLE_RESULT_TAB.Win, mapid: 10 };
      const dropData = sampleGoods(8).map(({ id, count = 1 }, i) => ({
        objectID: id,
        objectCount: count,
        isFirst: +(i < 3),
      }));
      tips.showTip('prefab/gather/tips/gameover', { ...result, pro: 10_000, bossDead: 1, killCount: 636 }, () =>
        eventmanager.getInstance().emit(NET_EVT.GATHER_GAMEOVER, { dropData }),
      );
    }),
  'prefab/gather/tips/statistica': () =>
    inBattle(({ state, skillPool }) => {
      for (const offer of skillPool.getThreeRandomValues()) skillPool.addSkill(offer);
      for (const id of skillPool.mySkill.keys()) state.addStatistica(id, 300 * (id % 100));
      tips.showTip('prefab/gather/tips/statistica');
    }),
} satisfies Samples;
