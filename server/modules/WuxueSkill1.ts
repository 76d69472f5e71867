import { perRole } from '#server/base/role';
import { demand, demandOpen, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { divines, skillLevel, ultimates } from '#server/growth/arts';
import type { ServerModule } from '#server/modules/module';

/** The arts in the two skill slots, 0 for an empty one. */
const slots = perRole(() => [0, 0]);

export default {
  load: { onLoad: (role) => ({ skill: ultimates.of(role), equip: slots(role) }) },

  shows: (role) => ({ fightSkill: { wuxue: slots(role).map((id) => ({ id, lv: id && skillLevel(role, id) })) } }),

  /** Every fifth level has brought the scroll of another one. */
  outfit(role, _, likes) {
    const count = Math.floor((role.record.level - 17) / 5);
    const scrolls = rows('wuxueskill1').filter((row) => row.lv === 1);
    for (const { wuxueId } of scrolls.slice(0, Math.max(0, count))) ultimates.put(role, wuxueId, { level: 1 });
    ultimates.train(role, Math.ceil(count / 3));
    const [first = 0, second = 0] = Object.keys(ultimates.of(role))
      .map(Number)
      .sort((a, b) => likes(a) - likes(b));
    Object.assign(slots(role), [first, second]);
  },

  requests: {
    levelUp: (role, id: number) => ultimates.levelUp(role, id),

    callUnlock(role, id: number) {
      demandOpen(role, ultimates.gate);
      const row = rowOf('wuxueskill1', { wuxueId: id, lv: 1 }, 'common_game_praram');
      demand(!ultimates.of(role)[id], 'insufficient_conditions');
      role.pay([[row.unlockItem, row.unlockItemNum]]);
      ultimates.put(role, id, { level: 1 });
      return {};
    },

    /** If the other slot holds this art, the two slots are swapped. */
    equip(role, id: number, slot: number) {
      demand((slot === 0 || slot === 1) && (ultimates.of(role)[id] || divines.of(role)[id]), 'common_game_praram');
      const held = slots(role);
      if (held[1 - slot] === id) held[1 - slot] = held[slot];
      held[slot] = id;
      const [left, right] = held;
      return { equip: { 0: left, 1: right } };
    },

    unequip(role, slot: number) {
      demand(slots(role)[slot], 'common_game_praram');
      slots(role)[slot] = 0;
      return { equip: { [slot]: 0 } };
    },
  },
} satisfies ServerModule<'WuxueSkill1'>;
