import type { ServerModule } from '#server/module';
import { heroes } from '#server/modules/Pet';
import { demand, rowOf } from '#server/rules';
import { setting } from '#server/tables';

export default {
  requests: {
    /** Soul jades of a hero for items; he or some of them must have been found before. */
    challenge(role, hero: number) {
      demand(role.record.level >= setting('open_lv_godwill'), 'role_common_level');
      const { needItem, itemNum, rewardNum } = rowOf('petchallenge', { lockPetID: hero }, 'common_game_praram');
      const { soulItem } = rowOf('pet', { ID: hero }, 'common_game_config');
      const isHere = Object.values(heroes.of(role)).some(({ id }) => id === hero);
      demand(isHere || role.count(soulItem), 'insufficient_conditions');
      role.pay([[needItem, itemNum]]);
      return { dropData: role.give([[soulItem, rewardNum]]) };
    },
  },
} satisfies ServerModule<'GodWill'>;
