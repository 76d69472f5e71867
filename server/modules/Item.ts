import type { Row } from '#data/tables/tables';
import type { RoleRecord } from '#net/link/protocol';
import type { ServerModule } from '#server/module';
import { Refusal } from '#server/refusal';
import type { Goods, Role } from '#server/role';
import { rows, setting } from '#server/tables';

/** A box whose owner chooses what lies in it. */
const CHOOSE_BOX = 3;

function itemOf(id: number, itemType: number, code: string): Row<'item'> {
  const item = rows('item').find((row) => row.ID === id && row.itemType === itemType);
  if (!item) throw new Refusal(code);
  return item;
}

/** Swallows pills of one type, as long as their counter has room for all of them. */
const fills = (field: keyof RoleRecord & ('hp' | 'mp' | 'wp' | 'cp'), itemType: number, limit: string, full: string) =>
  function use(role: Role, id: number, count: number) {
    const { effect } = itemOf(id, itemType, `item_${field}_type`);
    if (count < 1) throw new Refusal('common_game_praram');
    const value = role.record[field] + effect * count;
    if (value > setting(limit)) throw new Refusal(full);
    role.pay([[id, count]], `item_${field}_not_enough`);
    role.set({ [field]: value });
    return { count: effect * count };
  };

export default {
  load: { onSetItemDB: (role) => Object.fromEntries(role.items) },

  requests: {
    useHPItem: fills('hp', 4, 'role_hp_max_limit', 'item_hp_max'),
    useMPItem: fills('mp', 5, 'role_mp_max_limit', 'item_mp_max'),
    useWPItem: fills('wp', 13, 'role_wp_max_limit', 'insufficient_conditions'),
    useCPItem: fills('cp', 19, 'cruise_Times_Num', 'item_cp_max'),

    /** `counts`: how many boxes are opened for each of their contents. */
    useChooseBox(role, id: number, counts: number[]) {
      const { needLevel, previewShowIcon: ids, previewShowCount: amounts } = itemOf(id, CHOOSE_BOX, 'item_box_type');
      const isList = Array.isArray(counts) && counts.every((count) => Number.isInteger(count) && count >= 0);
      const boxes = isList ? counts.reduce((sum, count) => sum + count, 0) : 0;
      if (boxes < 1 || counts.length > ids.length) throw new Refusal('common_game_praram');
      if (role.record.level < needLevel) throw new Refusal('insufficient_conditions');
      role.pay([[id, boxes]], 'item_box_not_enough');
      return { dropData: role.give(counts.map((count, i): Goods => [ids[i], amounts[i] * count])) };
    },
  },
} satisfies ServerModule<'Item'>;
