import { commondefine, kindOf } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { equipdata } from '#equipment/gear/equipdata';
import { equipmanager } from '#equipment/gear/equipmanager';
import type { itemdata } from '#equipment/items/itemdata';
import { itemmanager } from '#equipment/items/itemmanager';
import { roomFor } from '#equipment/items/pills';
import { Server } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

export type Thing = equipdata | itemdata;

const { MATERIAL, BOX_RANDOM, BOX_CONTORL } = commondefine.ITEM_TYPE;
/** Button type of items that are used from the bag. */
const USED_HERE = 2;

const equipment = equipmanager.instance;
const items = itemmanager.instance;
const listed = (list: itemdata[]) => list.filter((item) => item.getBase()?.isHide !== 1);

/** The best piece first. */
export const pieces = () =>
  equipment
    .getUnequippedList()
    .sort(
      (a, b) =>
        b.equipGrade - a.equipGrade || b.qualityLevel - a.qualityLevel || b.suitID - a.suitID || a.type - b.type,
    );
const materials = () => listed(items.getItemTypeList(MATERIAL));
const others = () => listed(items.getOtherItemTypeList(MATERIAL));

/** The bag's tabs: title, and what lies there. */
export const TABS: readonly [title: number, things: () => Thing[]][] = [
  [400998, () => [...pieces(), ...materials(), ...others()]],
  [400999, pieces],
  [401000, materials],
  [401001, others],
];

/** Shows a piece of equipment beside the one that is worn; uses an item or explains it. */
export function touchThing(thing: Thing): void {
  if (thing instanceof equipdata) compare(thing);
  else useItem(thing);
}

function compare(piece: equipdata): void {
  const [slotID] = clientdb.instance.getSlotIDByEquipType(piece.type);
  const slot = equipment.getEquipSlotByPosIndex(slotID);
  if (!slot) return;
  const shown = slot.equip ? [slot.equip, piece] : [piece];
  tipsmanager.instance.showEquipInfoTip(shown, slot.svrID, equipment.equipSlotList);
}

function useItem(item: itemdata): void {
  const tips = tipsmanager.instance;
  const { ID, itemType, buttonType, previewShowIcon: contents } = item.getBase()!;
  const holdsPieces = contents.some((id) => kindOf(id) === commondefine.T_EQUIP);
  if (buttonType !== USED_HERE) tips.showIconInfoTip(item, true);
  else if (holdsPieces && equipment.isEquipBagFull()) return;
  else if (itemType === BOX_CONTORL) tips.showOneKeyChooseTips(item, (choice) => Server.Item.useChooseBox(ID, choice));
  else if (itemType === BOX_RANDOM) tips.showRandomBoxTips(item, (count: number) => Server.Item.openBox(ID, count, 0));
  else {
    const room = roomFor(item);
    if (room?.count === 0) tips.refuse(text(room.full));
    else tips.showUseItemTips(ID);
  }
}
