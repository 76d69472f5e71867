import { text } from '#data/text';
import { specialequipmanager } from '#equipment/special/specialequipmanager';
import { holds } from '#heroes/hero/holds';
import { petmanager } from '#heroes/hero/petmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const { SPECIAL_EQUIP, TEAM_LINEUP, PET_LIST } = SYS_VIEW_ENUM;
const systems = systemmanager.instance;
const specials = specialequipmanager.instance;

systems.addRedPoint(SPECIAL_EQUIP, () => {
  const hero = petmanager.instance.getOnePosPet();
  return !!hero && specials.isRedPoint(hero);
});
// All that was spent on it would go with him.
holds.push((hero) => {
  const { grade, quality, star } = specials.getSpecialEquip(hero);
  return grade || quality || star ? text(400331) : undefined;
});
// The way there: from the companions to who stands beside them.
systems.addRedPoint(TEAM_LINEUP, () => systems.isRedPoint(SPECIAL_EQUIP));
systems.addRedPoint(PET_LIST, () => systems.isRedPoint(TEAM_LINEUP));
