import { commondefine, EQUIP_WEAPON_TYPE } from '#data/commondefine';
import { objectKinds } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { equipdata } from '#equipment/gear/equipdata';
import { equipmanager } from '#equipment/gear/equipmanager';
import { enhancing, forging, inlaying, purifying, starring, wearing } from '#equipment/gear/growing';
import { isRedPointByEquip } from '#equipment/gear/waiting';
import { holymanager } from '#equipment/gems/holymanager';
import { addGrowth } from '#heroes/power/growths';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { features } from '#main/features';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const equipment = equipmanager.instance;

objectKinds.set(commondefine.T_EQUIP, {
  record: (id) => (clientdb.instance.getData('equip')?.[id] ? new equipdata(id) : null),
});
holymanager.instance.isEquippedById = (gem) => equipment.isEquippedByHolyId(gem);
petcalculatemanager.instance.addSource(() => equipment.getAttr());
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.EQUIP_GENIUS, () =>
  equipment.equipSlotList.some((slot) => isRedPointByEquip(slot)),
);
addGrowth(6, enhancing);
addGrowth(7, purifying);
addGrowth(8, inlaying);
addGrowth(47, starring);
addGrowth(48, forging);
addGrowth(56, wearing);
features.weaponType = () => equipment.getWeaponType() ?? EQUIP_WEAPON_TYPE.TYPE_1;
features.equip = () => equipment.getEquipInfo();
features.equipSlot = () => equipment.getEquipSlotInfo();
