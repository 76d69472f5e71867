import { commondefine, EQUIP_WEAPON_TYPE } from '#data/commondefine';
import { objectKinds } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { holymanager } from '#equipment/gems/holymanager';
import { equipdata } from '#equipment/pieces/equipdata';
import { equipmanager } from '#equipment/pieces/equipmanager';
import { isRedPointByEquip } from '#equipment/pieces/waiting';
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
features.weaponType = () => equipment.getWeaponType() ?? EQUIP_WEAPON_TYPE.TYPE_1;
features.equip = () => equipment.getEquipInfo();
features.equipSlot = () => equipment.getEquipSlotInfo();
