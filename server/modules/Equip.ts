import { commondefine } from '#data/commondefine';
import type { Row } from '#data/tables/tables';
import type { EquipRecord } from '#net/link/protocol';
import { did } from '#server/base/happenings';
import type { Goods, Role } from '#server/base/role';
import { demand, demandLevel, happens, idsIn, price, repeat, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { isWorn, newPiece, pieces, slots, wornIn, wornWeapon } from '#server/growth/equipment';
import type { ServerModule } from '#server/modules/module';

const LOCKED = 1;

function enhance(role: Role, slotID: number): void {
  const [slot] = wornIn(role, slotID);
  const level = (slot.enhance || 1) + 1;
  demand(level <= role.record.level * setting('equip_Lev_PlayerLv'), 'equip_enhance_max');
  role.pay(price(rowOf('equiplevel', { level }, 'equip_enhance_max'), 'costId#', 'costNum#'));
  slots.change(role, slotID, { enhance: level });
  did(role, 'enhancement');
}

/** The names of price columns end in the piece's grade. */
const purifyPrice = ({ equipType, equipGrade }: Row<'equip'>, qualityLv: number) =>
  price(
    rowOf('equipquality', { equipType, qualityLv }, 'equip_refine_top'),
    'costId#',
    `costNum#${String(equipGrade).padStart(2, '0')}`,
  );

/** What a piece is turned into: its material, and a part of the purify stones spent on it. */
function remains({ id, quality }: EquipRecord): Goods[] {
  const row = rowOf('equip', { ID: id }, 'equip_not_found');
  const levels = Array.from({ length: quality - row.quality }, (_, i) => row.quality + i + 1);
  const share = setting('equip_resolve_per') / 10_000;
  const spent = levels.flatMap((level) => purifyPrice(row, level));
  return [[row.resolveId, row.resoveNum], ...spent.map(([item, count]): Goods => [item, Math.ceil(count * share)])];
}

export default {
  load: { onSetEquipSlotDB: slots.of, onSetEquipDB: pieces.of },

  gives: {
    [commondefine.T_EQUIP](role, id, count) {
      const row = rowOf('equip', { ID: id }, 'equip_not_found');
      for (let i = 0; i < count; i++) pieces.add(role, newPiece(row));
    },
  },

  shows(role) {
    const equipSlot = slots.of(role);
    const worn = Object.entries(pieces.of(role)).filter(([id]) => isWorn(role, Number(id)));
    return { equipSlot, equip: Object.fromEntries(worn), equipType: wornWeapon(role) };
  },

  /** Pieces of the best grade that the role may wear, halfway grown, and a bag of others. */
  outfit(role, _, likes) {
    const { level } = role.record;
    const wearable = rows('equip').filter((row) => row.playerLvNeed <= level);
    for (const slot of rows('equipslot').filter((row) => row.openPlayerLv <= level)) {
      const fits = wearable.filter((row) => slot.equipType.includes(row.equipType));
      fits.sort((a, b) => likes(a.weaponType) - likes(b.weaponType));
      const piece = newPiece(fits.at(-1)!);
      const equipID = pieces.add(role, { ...piece, quality: Math.min(piece.quality + 5, 69), suit: 1 });
      const grown = Math.floor(level / 10);
      slots.change(role, slot.ID, { equipID, enhance: 2 * level, star: Math.min(grown, 9), soul: 3 * grown });
      for (const row of fits.slice(-8, -1)) pieces.add(role, newPiece(row));
    }
  },

  requests: {
    useEquip(role, piece: number, slotID: number) {
      const row = rowOf('equip', { ID: pieces.get(role, piece, 'equip_not_found').id }, 'equip_not_found');
      const slot = rowOf('equipslot', { ID: slotID }, 'common_game_praram');
      demand(slot.equipType.includes(row.equipType) && !isWorn(role, piece), 'equip_use_equip');
      demandLevel(role, Math.max(slot.openPlayerLv, row.playerLvNeed));
      slots.change(role, slotID, { equipID: piece });
      return {};
    },

    enhance(role, slotID: number, times: number) {
      repeat(times, () => enhance(role, slotID));
      return {};
    },

    /** A level for each of them, as far as the gold goes. */
    oneKeyEnhance(role, list: number[]) {
      const left = idsIn(list);
      repeat(left.length, () => enhance(role, left.shift()!));
      return {};
    },

    advance(role, id: number) {
      const piece = pieces.get(role, id, 'equip_not_found');
      const quality = piece.quality + 1;
      role.pay(purifyPrice(rowOf('equip', { ID: piece.id }, 'equip_not_found'), quality));
      pieces.change(role, id, { quality });
      return {};
    },

    /** `material`: one of the row's, counted from 1. A failure adds luck; with enough of it the next try succeeds. */
    star(role, slotID: number, material: number) {
      const [{ star, luck }] = wornIn(role, slotID);
      const row = rowOf('equipstar', { slotType: slotID, starLv: star + 1 }, 'equip_refine_top');
      const [item, chance] = [row[`costId${material}` as 'costId1'], row[`successPer${material}` as 'successPer1']];
      demand(item, 'common_game_praram');
      role.pay([[item, row.costNumOnce]]);
      const succeeds = luck >= row.bless || happens(chance);
      slots.change(role, slotID, succeeds ? { star: star + 1, luck: 0 } : { luck: luck + (material === 1 ? 2 : 1) });
      return { state: succeeds ? 1 : 0 };
    },

    soulUp(role, slotID: number) {
      const soul = wornIn(role, slotID)[0].soul + 1;
      const row = rowOf('equipsoul', { slotType: slotID, soulLv: soul }, 'equip_refine_top');
      role.pay(price(row, 'costId#', 'costNum#'));
      slots.change(role, slotID, { soul });
      return {};
    },

    decompose(role, list: number[]) {
      const ids = idsIn(list);
      const isFree = (id: number) => !isWorn(role, id) && pieces.get(role, id, 'equip_not_found').state !== LOCKED;
      demand(ids.every(isFree), 'equip_decompose_use');
      const left = ids.flatMap((id) => remains(pieces.get(role, id)));
      for (const id of ids) pieces.remove(role, id);
      return { dropData: role.give(left) };
    },

    lock(role, id: number) {
      pieces.change(role, id, { state: pieces.get(role, id, 'equip_not_found').state === LOCKED ? 0 : LOCKED });
      return {};
    },
  },
} satisfies ServerModule<'Equip'>;
