import type { equipdata } from '#equipment/gear/equipdata';
import { equipmanager } from '#equipment/gear/equipmanager';

/** Pieces of one slot raise the same attribute. */
const strength = (piece: equipdata) =>
  [piece.baseAttr, piece.qualityAttr.baseAttr].flatMap(Object.values).reduce((sum, value) => sum + value, 0);

/** Whether a piece beats the one in its slot. */
export function isUpgrade(piece: equipdata): boolean {
  const slot = equipmanager.instance.equipSlotList.find(({ equipType }) => equipType.includes(piece.type));
  return !!slot && (!slot.equip || strength(piece) > strength(slot.equip));
}
