import { specialequipmanager } from '#equipment/special/specialequipmanager';
import { petmanager } from '#heroes/hero/petmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.SPECIAL_EQUIP, () => {
  const hero = petmanager.instance.getOnePosPet();
  return !!hero && specialequipmanager.instance.isRedPoint(hero);
});
