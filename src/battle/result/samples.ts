import { inBattle } from '#battle/mainline/samplebattle';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/gather/tips/revivetip': () => inBattle((battle) => battle.myHeroDead()),
  'prefab/gather/tips/gameover': () => inBattle((battle) => battle.exitBattle(G_BATTLE_RESULT_TAB.Win)),
  'prefab/gather/tips/statistica': () =>
    inBattle(({ state, skillPool }) => {
      for (const offer of skillPool.getThreeRandomValues()) skillPool.addSkill(offer);
      for (const id of skillPool.mySkill.keys()) state.addStatistica(id, 300 * (id % 100));
      tipsmanager.instance.showTip('prefab/gather/tips/statistica');
    }),
} satisfies Samples;
