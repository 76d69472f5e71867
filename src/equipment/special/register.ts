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
// A hero with special equipment can't be given away: everything spent on it would be lost.
holds.push((hero) => {
  const { grade, quality, star } = specials.getSpecialEquip(hero);
  return grade || quality || star ? text(400331) : undefined;
});
// Red points on the way to it: in the list of companions, then in the line-up.
systems.addRedPoint(TEAM_LINEUP, () => systems.isRedPoint(SPECIAL_EQUIP));
systems.addRedPoint(PET_LIST, () => systems.isRedPoint(TEAM_LINEUP));
