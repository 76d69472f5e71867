// What heroes wear, and the slots that grow with it.
import type { Row } from '#data/tables/tables';
import type { EquipRecord, EquipSlotRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import type { Role } from '#server/base/role';
import { anyOf, happens, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';

const WEAPON_SLOT = 1;
/** Slots in which a new account wears a piece; its pieces have the same numbers. */
const FIRST = [1, 2, 3, 4];
/** One in ten pieces that are blue or better belongs to a suit. */
const SUIT = { chance: 1000, fromQuality: 11 };

export const pieces = new Belongings<EquipRecord>(
  () => Object.fromEntries(FIRST.map((slot) => [slot, newPiece(firstOf(slot), [slot, slot])])),
  (role, changed) => role.push('Equip', 'onUpdateEquipDB', changed),
  (role, ids) => role.push('Equip', 'onDelEquip', ids),
);

export const slots = new Belongings<EquipSlotRecord>(
  () =>
    Object.fromEntries(
      rows('equipslot').map(({ ID }) => [
        ID,
        { slotID: ID, equipID: FIRST.includes(ID) ? ID : 0, enhance: 0, star: 0, luck: 0, soul: 0, stone: {} },
      ]),
    ),
  (role, changed) => role.push('Equip', 'onUpdateEquipSlotDB', changed),
);

const firstOf = (slot: number) => rows('equip').find((row) => row.equipType === slot)!;

/** A piece has two extra attributes; one in five of these is a rate. */
export function newPiece(
  { ID: id, quality }: Row<'equip'>,
  ext = [0, 0].map(() => anyOf(happens(2000) ? [5, 6, 7, 8] : [1, 2, 3, 4])),
): EquipRecord {
  const isSuit = quality >= SUIT.fromQuality && happens(SUIT.chance);
  return { id, quality, ext, suit: isSuit ? anyOf(rows('equipsuit').map(({ ID }) => ID)) : 0, state: 0 };
}

export const isWorn = (role: Role, piece: number) =>
  Object.values(slots.of(role)).some(({ equipID }) => equipID === piece);

/** The slot and the piece in it. Refuses the request if the slot is empty. */
export function wornIn(role: Role, slotID: number): [slot: EquipSlotRecord, row: Row<'equip'>] {
  const slot = slots.get(role, slotID);
  return [slot, rowOf('equip', { ID: pieces.get(role, slot.equipID, 'equip_not_found').id }, 'equip_not_found')];
}

export const wornWeapon = (role: Role) => wornIn(role, WEAPON_SLOT)[1].weaponType;
