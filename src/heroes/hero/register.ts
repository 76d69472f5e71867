import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { objectKinds } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { bodySteps, canRaiseRealm, canRefine, realmSteps } from '#heroes/hero/nextstep';
import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import { initAttr } from '#heroes/power/attributes';
import { addGrowth } from '#heroes/power/growths';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { features } from '#main/features';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const heroes = petmanager.instance;
const power = petcalculatemanager.instance;
const systems = systemmanager.instance;

ask.maxPetLevel = () => heroes.getMaxLevel() || Number.POSITIVE_INFINITY;
ask.fightPoint = (attributes) => power.getFightPointByAttr({ ...initAttr(), ...attributes });
objectKinds.set(commondefine.T_PET, {
  record: (id) => (clientdb.instance.getData('pet')?.[id] ? heroes.createPetByTypeID(id) : null),
});
power.protagonist = () => heroes.getOnePosPet();
features.fightPoint = () => heroes.getTeamFightPoint();
features.markPower = () => power.checkAttrTip(true);
features.pet = () => heroes.getPetInfo();
features.attr = () => heroes.getOnePosPetAllAttr();

addGrowth(3, () => realmSteps(heroes.getOnePosPet()!));
addGrowth(5, () => bodySteps(heroes.getOnePosPet()!));

const { PET_TRAIN_VIEW, PET_LEVELUP_CONTENT, PET_REFININGUP_CONTENT } = SYS_VIEW_ENUM;
const protagonistCan = (can: (hero: petdata) => boolean) => () => {
  const hero = heroes.getOnePosPet();
  return !!hero && can(hero);
};
systems.addRedPoint(PET_LEVELUP_CONTENT, protagonistCan(canRaiseRealm));
systems.addRedPoint(PET_REFININGUP_CONTENT, protagonistCan(canRefine));
systems.addRedPoint(PET_TRAIN_VIEW, () =>
  [PET_LEVELUP_CONTENT, PET_REFININGUP_CONTENT].some((page) => systems.isRedPoint(page)),
);
