import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { objectKinds } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { petmanager } from '#heroes/hero/petmanager';
import { initAttr } from '#heroes/power/attributes';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { features } from '#main/features';

const heroes = petmanager.instance;

ask.maxPetLevel = () => heroes.getMaxLevel() || Number.POSITIVE_INFINITY;
ask.fightPoint = (attributes) => petcalculatemanager.instance.getFightPointByAttr({ ...initAttr(), ...attributes });
objectKinds.set(commondefine.T_PET, {
  record: (id) => (clientdb.instance.getData('pet')?.[id] ? heroes.createPetByTypeID(id) : null),
});
features.fightPoint = () => heroes.getTeamFightPoint(true);
features.markPower = () => petcalculatemanager.instance.checkAttrTip(true);
features.pet = () => heroes.getPetInfo();
features.attr = () => heroes.getOnePosPet()?.getAttr() ?? {};
