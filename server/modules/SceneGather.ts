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

/** What an advert gives that is no goods. */
const granted = (message: 'onRandSkill' | 'onRevive') => (role: Role) => {
  role.push('SceneGather', message, { isSuccess: 1 });
  return [];
};

export default {
  adverts: { 4: granted('onRandSkill'), 7: granted('onRevive') },

  requests: {
    /** Another choice of skills; each costs more diamonds than the last. */
    callRandSkill(role) {
      const battle = battles.get(role) ?? { draws: 0 };
      const price = setting('skill_rougue_item2_Num') * (battle.draws + 1);
      const answer = sell(role, 'skill_rougue_item1', 'skill_rougue_item2', price);
      battle.draws++;
      return answer;
    },

    /** One life a battle: who asks again didn't hear the answer, and pays no second time. */
    callRevive(role) {
      const battle = battles.get(role);
      const price = setting('fight_resurrection_item2_num');
      const answer = battle?.isRevived
        ? { isSuccess: 1 }
        : sell(role, 'fight_resurrection_item1', 'fight_resurrection_item2', price);
      if (battle) battle.isRevived = true;
      return answer;
    },

    callQuit(role) {
      battles.delete(role);
      return {};
    },
  },
} satisfies ServerModule<'SceneGather'>;
