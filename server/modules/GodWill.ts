import { demand, demandOpen, rowOf } from '#server/base/rules';
import { heroes } from '#server/heroes/heroes';
import type { ServerModule } from '#server/modules/module';

export default {
  requests: {
    /** Sells soul jades of a hero for items. The role must already have the hero, or some of his jades. */
    challenge(role, hero: number) {
      demandOpen(role, 'open_lv_godwill');
      const { needItem, itemNum, rewardNum } = rowOf('petchallenge', { lockPetID: hero }, 'common_game_praram');
      const { soulItem } = rowOf('pet', { ID: hero }, 'common_game_config');
      const isHere = Object.values(heroes.of(role)).some(({ id }) => id === hero);
      demand(isHere || role.count(soulItem), 'insufficient_conditions');
      role.pay([[needItem, itemNum]]);
      return { dropData: role.give([[soulItem, rewardNum]]) };
    },
  },
} satisfies ServerModule<'GodWill'>;
