import { inBattle } from '#battle/entry/samplebattle';
import type { gatherskillpool } from '#battle/picks/gatherskillpool';
import { clientdb } from '#data/tables/clientdb';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

/** Learns `times` levels; after that the first skill lacks only its last one. */
function learn(pool: gatherskillpool, times: number): void {
  for (let i = 0; i < times; i++) pool.autoAddSkill(pool.getRandomSkill(1));
  const [[first]] = pool.getMySkillList();
  while (pool.getMySkillLv(first.id) < 5) pool.addSkill(first);
}

const tips = tipsmanager.instance;

export default {
  'prefab/gather/tips/skillselected': () =>
    inBattle(({ skillPool }) => {
      learn(skillPool, 6);
      tips.showTip('prefab/gather/tips/skillselected', { offers: skillPool.getThreeRandomValues(), done() {} });
    }),
  'prefab/gather/tips/skillselected_team': () =>
    inBattle((battle) => {
      learn(battle.skillPool, 6);
      const offers = battle.skillPool.getThreeRandomValues();
      tips.showTip('prefab/gather/tips/skillselected_team', { offers, done() {} });
    }),
  'prefab/gather/tips/skillwheel': () =>
    inBattle(({ skillPool }) =>
      tips.showTip('prefab/gather/tips/skillwheel', { turn: skillPool.get16RandomValues(), done() {} }),
    ),
  'prefab/gather/tips/skillup': () =>
    inBattle(({ skillPool }) => {
      const offers = [skillPool.autoAddSkill(skillPool.getThreeRandomValues())];
      tips.showTip('prefab/gather/tips/skillup', { offers, done() {} });
    }),
  'prefab/gather/tips/myskill': () =>
    inBattle(({ skillPool }) => {
      learn(skillPool, 9);
      tips.showTip('prefab/gather/tips/myskill');
    }),
  'prefab/tips/skillinfotip': () => tips.showTip('prefab/tips/skillinfotip', clientdb.instance.getSkillCfg(1031, 6)!),
} satisfies Samples;
