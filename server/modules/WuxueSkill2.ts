import { demand, demandOpen, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { divines, ultimates } from '#server/growth/arts';
import type { ServerModule } from '#server/modules/module';

export default {
  load: { onLoad: divines.of },

  /** The first one; more wait to be activated. */
  outfit(role) {
    const { wuxueId, needSkillId } = rows('wuxueskill2')[0];
    if (needSkillId.every((id) => ultimates.of(role)[id])) divines.put(role, wuxueId, { level: 1 });
  },

  requests: {
    unlock(role, id: number) {
      demandOpen(role, 110005);
      const { needSkillId, needSkillLv } = rowOf('wuxueskill2', { wuxueId: id, lv: 1 }, 'common_game_praram');
      const isReady = needSkillId.every((one, i) => (ultimates.of(role)[one]?.level ?? 0) >= needSkillLv[i]);
      demand(isReady && !divines.of(role)[id], 'insufficient_conditions');
      divines.put(role, id, { level: 1 });
      return {};
    },
  },
} satisfies ServerModule<'WuxueSkill2'>;
