import type { ServerModule } from '#server/module';
import { battles } from '#server/modules/MainLine';
import type { Role } from '#server/role';
import { setting } from '#server/tables';

/** Takes one of the item that the first setting names or, without one, so many of the second. */
function sell(role: Role, item: string, other: string, count: number): { isSuccess: number } {
  const isThere = role.count(setting(item)) > 0;
  role.pay([isThere ? [setting(item), 1] : [setting(other), count]]);
  return { isSuccess: 1 };
}

export default {
  requests: {
    /** Another choice of skills; each costs more diamonds than the last. */
    callRandSkill(role) {
      const battle = battles.get(role) ?? { draws: 0 };
      const price = setting('skill_rougue_item2_Num') * (battle.draws + 1);
      const answer = sell(role, 'skill_rougue_item1', 'skill_rougue_item2', price);
      battle.draws++;
      return answer;
    },

    callRevive: (role) =>
      sell(role, 'fight_resurrection_item1', 'fight_resurrection_item2', setting('fight_resurrection_item2_num')),
  },
} satisfies ServerModule<'SceneGather'>;
