import { commondefine } from '#data/commondefine';
import { specialequipmanager } from '#equipment/special/specialequipmanager';
import { animalmanager } from '#growth/beasts/animalmanager';
import { faqimanager } from '#growth/instruments/faqimanager';
import { petmanager } from '#heroes/hero/petmanager';
import { type AttributesByID, valuesByID } from '#heroes/power/attributes';
import { playerdata } from '#main/player/playerdata';
import { ownFighter } from '#modes/formation/fight/teams';
import type { soldiercfg } from '#modes/formation/soldiercfg';

/** The player's hero. `attr`: his attributes as the servers tell them; without it, as the client adds them up. */
export function ownHero(attr?: AttributesByID): soldiercfg {
  const hero = petmanager.instance.getOnePosPet()!;
  const instruments = Object.values(faqimanager.instance.getFaQiByType(commondefine.FAQI_TYPE.ZHU)).filter(
    (id) => id > 0,
  );
  const beasts = [1, 2].flatMap((pos) => animalmanager.instance.getPosAnimal(pos)?.getData() ?? []);
  const { star } = specialequipmanager.instance.getSpecialEquip(hero);
  const level = playerdata.instance.getLevel();
  return ownFighter(hero.getBase().ID, level, attr ?? valuesByID(hero.getSumAttr()), { instruments, beasts, star });
}
