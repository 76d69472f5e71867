import { commondefine } from '#data/commondefine';
import { GOLD } from '#data/goods';
import type { TreasureRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import type { Role } from '#server/base/role';
import { demand, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import type { ServerModule } from '#server/modules/module';

const TOP_STAR = 5;

const treasures = new Belongings<TreasureRecord>(
  () => ({}),
  (role, changed) => role.push('Treasure', 'onUpdateTreasureDB', changed),
);
const fragments = new Belongings<{ number: number }>(
  () => ({}),
  (role, changed) => role.push('Treasure', 'onUpdateFragmentDB', changed),
  (role, ids) => {
    for (const id of ids) role.push('Treasure', 'onDelFragment', id);
  },
);

const isOwned = (role: Role, type: number) => Object.values(treasures.of(role)).some(({ id }) => id === type);

const held = (role: Role, chip: number) => fragments.of(role)[chip]?.number ?? 0;

function gain(role: Role, chip: number, count: number): void {
  const number = held(role, chip) + count;
  if (number) fragments.put(role, chip, { number });
  else fragments.remove(role, chip);
}

/** Takes fragments and gold, both or neither. */
function pay(role: Role, chip: number, count: number, gold: number): void {
  demand(held(role, chip) >= count, 'item_not_enough');
  role.pay([[GOLD, gold]]);
  gain(role, chip, -count);
}

export default {
  load: { onSetTreasureDB: treasures.of, onSetFragmentDB: fragments.of },

  gives: {
    /** A treasure that the role already has becomes fragments. */
    [commondefine.T_TREASURE](role, id, count) {
      const { chipId, compoundNum } = rowOf('treasure', { ID: id }, 'common_game_config');
      const isNew = !isOwned(role, id);
      if (isNew) treasures.add(role, { id, star: 0 });
      const others = count - (isNew ? 1 : 0);
      if (others) gain(role, chipId, others * compoundNum);
    },
    [commondefine.T_TREASURE_FRAGMENT]: gain,
  },

  /** A third of them at all stars, the fragments for another one, and some of the next. */
  outfit(role) {
    for (const [i, { ID, chipId }] of rows('treasure').entries()) {
      if (i % 3 === 0) treasures.add(role, { id: ID, star: (i / 3) % (TOP_STAR + 1) });
      if (i % 3 < 2) gain(role, chipId, i % 3 ? 20 : 60);
    }
  },

  requests: {
    active(role, type: number) {
      const { chipId, compoundNum } = rowOf('treasure', { ID: type }, 'common_game_praram');
      demand(!isOwned(role, type), 'insufficient_conditions');
      pay(role, chipId, compoundNum, 0);
      treasures.add(role, { id: type, star: 0 });
      return {};
    },

    upgrade(role, id: number) {
      const { id: type, star } = treasures.get(role, id);
      demand(star < TOP_STAR, 'insufficient_conditions');
      const row = rowOf('treasure', { ID: type }, 'common_game_config');
      const next = `${star + 1}` as '1';
      pay(role, row.chipId, row[`starCostChipNum${next}`], row[`starCostGoldNum${next}`]);
      treasures.change(role, id, { star: star + 1 });
      return {};
    },
  },
} satisfies ServerModule<'Treasure'>;
