import { commondefine } from '#data/commondefine';
import type { Row } from '#data/tables/tables';
import type { EquipRecord, EquipSlotRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import { did } from '#server/base/happenings';
import type { Goods, Role } from '#server/base/role';
import { anyOf, demand, demandLevel, happens, idsIn, price, repeat, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import type { ServerModule } from '#server/modules/module';

const LOCKED = 1;
const WEAPON_SLOT = 1;
/** Of ten pieces that are blue or better one belongs to a suit. */
const SUIT = { chance: 1000, fromQuality: 11 };

export const pieces = new Belongings<EquipRecord>(
  () => Object.fromEntries([1, 2, 3, 4].map((slot) => [slot, newPiece(firstOf(slot), [slot, slot])])),
  (role, changed) => role.push('Equip', 'onUpdateEquipDB', changed),
  (role, ids) => role.push('Equip', 'onDelEquip', ids),
);

/** A new account wears a piece in each of the first four. */
export const slots = new Belongings<EquipSlotRecord>(
  (role) =>
    Object.fromEntries(
      rows('equipslot').map(({ ID }) => [
        ID,
        { slotID: ID, equipID: pieces.of(role)[ID] ? ID : 0, enhance: 0, star: 0, luck: 0, soul: 0, stone: {} },
      ]),
    ),
  (role, changed) => role.push('Equip', 'onUpdateEquipSlotDB', changed),
);

const firstOf = (slot: number) => rows('equip').find((row) => row.equipType === slot)!;

/** Each piece carries two attributes more; one in five of them is a rate. */
function newPiece(
  { ID: id, quality }: Row<'equip'>,
  ext = [0, 0].map(() => anyOf(happens(2000) ? [5, 6, 7, 8] : [1, 2, 3, 4])),
): EquipRecord {
  const isSuit = quality >= SUIT.fromQuality && happens(SUIT.chance);
  return { id, quality, ext, suit: isSuit ? anyOf(rows('equipsuit').map(({ ID }) => ID)) : 0, state: 0 };
}

const isWorn = (role: Role, piece: number) => Object.values(slots.of(role)).some(({ equipID }) => equipID === piece);

/** The slot and the piece in it; growth needs one. */
function wornIn(role: Role, slotID: number): [slot: EquipSlotRecord, row: Row<'equip'>] {
  const slot = slots.get(role, slotID);
  return [slot, rowOf('equip', { ID: pieces.get(role, slot.equipID, 'equip_not_found').id }, 'equip_not_found')];
}

export const wornWeapon = (role: Role) => wornIn(role, WEAPON_SLOT)[1].weaponType;

function enhance(role: Role, slotID: number): void {
  const [slot] = wornIn(role, slotID);
  const level = (slot.enhance || 1) + 1;
  demand(level <= role.record.level * setting('equip_Lev_PlayerLv'), 'equip_enhance_max');
  role.pay(price(rowOf('equiplevel', { level }, 'equip_enhance_max'), 'costId#', 'costNum#'));
  slots.change(role, slotID, { enhance: level });
  did(role, 'enhancement');
}

/** Columns of prices end in the piece's grade. */
const purifyPrice = ({ equipType, equipGrade }: Row<'equip'>, qualityLv: number) =>
  price(
    rowOf('equipquality', { equipType, qualityLv }, 'equip_refine_top'),
    'costId#',
    `costNum#${String(equipGrade).padStart(2, '0')}`,
  );

/** What is left of a piece: its material, and the purify stones spent on it. */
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

    /** `material`: one of the row's, counted from 1. A failure leaves luck; a full bar succeeds. */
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
