import type { equipdata } from '#equipment/gear/equipdata';
import { equipmanager } from '#equipment/gear/equipmanager';
import type { Drop } from '#ui/goods/goods';

const equipment = equipmanager.instance;

/** Pieces of one slot raise the same attribute. */
const strength = (piece: equipdata) =>
  [piece.baseAttr, piece.qualityAttr.baseAttr].flatMap(Object.values).reduce((sum, value) => sum + value, 0);

/** Whether a drop is a piece of equipment that beats the one in its slot. */
export function isUpgrade({ equipID = 0 }: Drop): boolean {
  const piece = equipment.getEquipBySvrID(equipID);
  const slot = piece && equipment.equipSlotList.find(({ equipType }) => equipType.includes(piece.type));
  return !!slot && (!slot.equip || strength(piece) > strength(slot.equip));
}
