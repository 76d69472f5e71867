import { commondefine } from '#data/commondefine';
import { EXPERIENCE, STAMINA } from '#data/goods';
import type { Row } from '#data/tables/tables';
import type { RoleRecord } from '#net/link/protocol';
import type { Goods, Role } from '#server/base/role';
import { demand, demandLevel, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import type { ServerModule } from '#server/modules/module';

const { MATERIAL, BOX_RANDOM, BOX_CONTORL, ITEM_NUM } = commondefine.ITEM_TYPE;

/** Pills by their item type: the counter that they fill, its limit, and what a full one is called. */
const pills = {
  4: { field: 'hp', limit: 'role_hp_max_limit', full: 'item_hp_max', answer: 'onUseHPItem' },
  5: { field: 'mp', limit: 'role_mp_max_limit', full: 'item_mp_max', answer: 'onUseMPItem' },
  13: { field: 'wp', limit: 'role_wp_max_limit', full: 'insufficient_conditions', answer: 'onUseWPItem' },
  19: { field: 'cp', limit: 'cruise_Times_Num', full: 'item_cp_max', answer: 'onUseCPItem' },
} as const satisfies Record<number, { field: keyof RoleRecord; limit: string; full: string; answer: string }>;

/** Swallows pills of one type, as long as their counter has room for all of them. */
const swallows = (itemType: keyof typeof pills) =>
  function swallow(role: Role, id: number, count: number) {
    const { field, limit, full } = pills[itemType];
    const { effect } = rowOf('item', { ID: id, itemType }, `item_${field}_type`);
    demand(count > 0 && effect > 0, 'common_game_praram');
    const value = role.record[field] + effect * count;
    demand(value <= setting(limit), full);
    role.pay([[id, count]], `item_${field}_not_enough`);
    role.set({ [field]: value });
    return { count };
  };

function payBoxes(role: Role, { ID, needLevel }: Row<'item'>, count: number): void {
  demand(count > 0, 'common_game_praram');
  demandLevel(role, needLevel);
  role.pay([[ID, count]], 'item_box_not_enough');
}

export default {
  load: { onSetItemDB: (role) => Object.fromEntries(role.items) },

  requests: {
    /** A random box gives one of its contents each time; pills are used in this way too. */
    openBox(role, id: number, count: number) {
      const item = rowOf('item', { ID: id }, 'item_box_type');
      const pill = pills[item.itemType as keyof typeof pills];
      if (pill) {
        role.push('Item', pill.answer, swallows(item.itemType as keyof typeof pills)(role, id, count));
        return {};
      }
      demand(item.itemType === BOX_RANDOM, 'item_box_type');
      payBoxes(role, item, count);
      const { previewShowIcon: ids, previewShowCount: amounts } = item;
      const found = Array.from({ length: count }, () => Math.floor(Math.random() * ids.length));
      return { dropData: role.give(found.map((i): Goods => [ids[i], amounts[i]])) };
    },

    useHPItem: swallows(4),
    useMPItem: swallows(5),
    useWPItem: swallows(13),
    useCPItem: swallows(19),

    /** `counts`: how many boxes are opened for each of their contents. */
    useChooseBox(role, id: number, counts: number[]) {
      const item = rowOf('item', { ID: id, itemType: BOX_CONTORL }, 'item_box_type');
      const { previewShowIcon: ids, previewShowCount: amounts } = item;
      const isList = Array.isArray(counts) && counts.every((count) => Number.isInteger(count) && count >= 0);
      demand(isList && counts.length <= ids.length, 'common_game_praram');
      payBoxes(
        role,
        item,
        counts.reduce((sum, count) => sum + count, 0),
      );
      return { dropData: role.give(counts.map((count, i): Goods => [ids[i], amounts[i] * count])) };
    },

    /** At the altar. */
    decomposeItem(role, id: number, count: number) {
      const row = rowOf('decompose', { itemId: id }, 'item_box_type');
      demand(count > 0, 'common_game_praram');
      role.pay([[id, count]]);
      return { dropData: role.give([[row.obtainItem, row.obtainNum * count]]) };
    },
  },

  /** Some of everything that can be used, and much of what growth costs. */
  outfit(role) {
    const counters = [EXPERIENCE, STAMINA];
    const amount = ({ itemType, effect }: Row<'item'>) => {
      if (itemType === MATERIAL) return 5000;
      return itemType === ITEM_NUM && !effect ? 10_000_000 : 20;
    };
    role.give(rows('item').flatMap((row) => (counters.includes(row.ID) ? [] : [[row.ID, amount(row)]])));
  },
} satisfies ServerModule<'Item'>;
