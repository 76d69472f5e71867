import { clientdb } from '#data/tables/clientdb';
import type { Cost } from '#data/tools/costs';
import { equipmanager } from '#equipment/gear/equipmanager';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import { betterGems } from '#equipment/gems/bettergems';
import { holymanager } from '#equipment/gems/holymanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const db = clientdb.instance;
const equipment = equipmanager.instance;
const systems = systemmanager.instance;
const ID = SYS_VIEW_ENUM;

const canPay = (price: readonly Cost[]) => !db.lackOf(price);

/** Whether a page of the training view has something to do for a slot; each is asked only while its system is open. */
const pages: Record<number, (slot: equipslotdata) => boolean> = {
  [ID.EQUIP_LEVELUP_CONTENT]: ({ level }) =>
    !!db.getData('equiplevel')?.[level + 1] &&
    level < equipment.getEquipMaxLevel() &&
    canPay(db.getEquipStrongCost(level)),

  [ID.EQUIP_PURIFY_CONTENT]({ equip }) {
    if (!equip || !db.getData('equipquality')?.[equip.type]?.[equip.qualityLevel + 1]) return false;
    return canPay(db.getEquipQualityCost(equip.type, equip.qualityLevel, equip.equipGrade));
  },

  [ID.EQUIP_STONE_CONTENT]: (slot) =>
    equipment
      .getStoneIdListBySlotID(slot.baseID)
      .some((id) => betterGems(slot, holymanager.instance.getHoly(id)).length > 0),

  // One of the materials is enough.
  [ID.EQUIP_RISESTAR_CONTENT]: ({ baseID, star }) =>
    db.getEquipStarCost(baseID, star).some((material) => canPay([material])),

  [ID.EQUIP_SOUL_CONTENT]: ({ baseID, soullevel }) =>
    !!db.getData('equipsoul')?.[baseID]?.[soullevel + 1] && canPay(db.getEquipSoulCost(baseID, soullevel)),
};

/** Red point of a page of the training view. */
export function getIsRedPoint(sysID: number, slotID: number): boolean {
  const slot = equipment.getEquipSlotByPosIndex(slotID);
  return !!slot?.isUnlock && systems.isOpenSys(sysID) && (pages[sysID]?.(slot) ?? false);
}

/** Something can be done for the piece in a slot, or a piece be put into an empty one. */
export function isRedPointByEquip(slot: equipslotdata): boolean {
  if (!slot.isUnlock) return false;
  if (slot.equip) return Object.keys(pages).some((sysID) => getIsRedPoint(Number(sysID), slot.baseID));
  const fits = equipment.getUnequippedList().filter((piece) => slot.equipType.includes(piece.type));
  return fits.some((piece) => piece.playerLvNeed <= systems.playerLevel);
}
