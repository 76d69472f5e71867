import { commondefine } from '#data/commondefine';
import type { HolyRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import type { Role } from '#server/base/role';
import { demand, idsIn, rowOf } from '#server/base/rules';
import { rows, settings } from '#server/base/tables';
import { slots } from '#server/growth/equipment';
import type { ServerModule } from '#server/modules/module';

const gems = new Belongings<HolyRecord>(
  () => ({}),
  (role, holyDB) => role.push('Holy', 'onUpdateHolyDB', { holyDB }),
  (role, ids) => role.push('Holy', 'onDelHolyDB', ids),
);

const isSet = (role: Role, gem: number) =>
  Object.values(slots.of(role)).some(({ stone }) => Object.values(stone).includes(gem));

/** Each slot has a socket for each of these levels that the role has reached. */
const openSockets = (role: Role) =>
  settings('equip_stone_Open_PlayerLv').filter((level) => level <= role.record.level).length;

function setGem(role: Role, slotID: number, socket: number, gem: number): void {
  const { stone } = slots.get(role, slotID);
  demand(socket >= 0 && socket < openSockets(role), 'role_common_level');
  slots.change(role, slotID, { stone: { ...stone, [socket]: gem } });
}

export default {
  load: { onSetHolyDB: (role) => ({ holyDB: gems.of(role) }) },

  gives: {
    [commondefine.T_HOLY](role, id, count) {
      for (let i = 0; i < count; i++) gems.add(role, { id });
    },
  },

  shows: (role) => ({ holy: gems.of(role) }),

  /** Gems in most sockets, and a few of each kind's first levels. */
  outfit(role) {
    const kinds = rows('equipstone');
    role.give(kinds.filter((row) => row.level <= 3).map(({ ID }) => [ID, 4]));
    for (const slot of rows('equipslot').filter((row) => row.openPlayerLv <= role.record.level)) {
      const kind = kinds.find((row) => slot.stoneType.includes(row.type) && row.level === 5)!;
      const count = openSockets(role) - (slot.ID === 1 ? 1 : 0);
      const set = Array.from({ length: count }, (_, socket) => [socket, gems.add(role, { id: kind.ID })]);
      slots.change(role, slot.ID, { stone: Object.fromEntries(set) });
    }
  },

  requests: {
    useHoly(role, slotID: number, socket: number, gem: number) {
      const { type } = rowOf('equipstone', { ID: gems.get(role, gem, 'holy_use_holy').id }, 'holy_use_holy');
      demand(!isSet(role, gem), 'holy_use_already');
      demand(rowOf('equipslot', { ID: slotID }, 'common_game_praram').stoneType.includes(type), 'holy_use_holy');
      setGem(role, slotID, socket, gem);
      return {};
    },

    takeOff(role, slotID: number, socket: number) {
      demand(slots.get(role, slotID).stone[socket], 'holy_use_holy');
      setGem(role, slotID, socket, 0);
      return {};
    },

    /** Gems of one kind; enough of them make one of the next. */
    merge(role, list: number[]) {
      const ids = idsIn(list);
      const [kind, ...others] = new Set(ids.map((id) => gems.get(role, id, 'holy_enhance_none').id));
      const next = rowOf('equipstone', { needId: kind }, 'holy_enhance_max');
      demand(!others.length && ids.length % next.needNum === 0, 'common_game_praram');
      demand(!ids.some((id) => isSet(role, id)), 'holy_sale_use');
      for (const id of ids) gems.remove(role, id);
      return { dropData: role.give([[next.ID, ids.length / next.needNum]]) };
    },
  },
} satisfies ServerModule<'Holy'>;
