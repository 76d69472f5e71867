import type { Setting } from '#data/tables/rows';
import { setting } from '#data/tables/setting';
import type { itemdata } from '#equipment/items/itemdata';
import { playerdata } from '#main/player/playerdata';

/** By item type: the player's counter that they fill, its limit, and the text that says that it is full. */
const pills: Record<number, readonly [field: 'hp' | 'mp' | 'wp' | 'cp', limit: Setting, full: number] | undefined> = {
  4: ['hp', 'role_hp_max_limit', 105019],
  5: ['mp', 'role_mp_max_limit', 105020],
  13: ['wp', 'role_wp_max_limit', 105021],
  19: ['cp', 'cruise_Times_Num', 203754],
};

/** How many more of these pills the player can use, and the text if there are none. Undefined if it isn't a pill. */
export function roomFor(item: itemdata): { count: number; full: number } | undefined {
  const { itemType, effect } = item.getBase()!;
  const pill = pills[itemType];
  if (!pill || !effect) return undefined;
  const [field, limit, full] = pill;
  const value = playerdata.instance.getRoleVo()?.[field] ?? 0;
  return { count: Math.max(0, Math.floor((setting(limit) - value) / effect)), full };
}
