import { ask } from '#data/ask';
import { clientdb } from '#data/clientdb';
import { commondefine } from '#data/commondefine';
import { objectKinds } from '#data/objectkinds';
import { initAttr } from '#heroes/attributes';
import { Pet } from '#heroes/Pet';
import { petcalculatemanager } from '#heroes/petcalculatemanager';
import { petmanager } from '#heroes/petmanager';
import { features } from '#main/features';
import { handle } from '#net/csdefmanager';

const heroes = petmanager.instance;

handle({ Pet });
ask.maxPetLevel = () => heroes.getMaxLevel() || Number.POSITIVE_INFINITY;
ask.fightPoint = (attributes) => petcalculatemanager.instance.getFightPointByAttr({ ...initAttr(), ...attributes });
objectKinds.set(commondefine.T_PET, {
  record: (id) => (clientdb.instance.getData('pet')?.[id] ? heroes.createPetByTypeID(id) : null),
});
features.fightPoint = () => heroes.getTeamFightPoint(true);
features.markPower = () => petcalculatemanager.instance.checkAttrTip(true);
features.pet = () => heroes.getPetInfo();
features.attr = () => heroes.getOnePosPet()?.getAttr() ?? {};
