import { commondefine } from '#data/commondefine';
import { objectKinds } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { treasuremanager } from '#growth/treasures/treasuremanager';
import { petmanager } from '#heroes/hero/petmanager';
import { initAttr } from '#heroes/power/attributes';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const treasures = treasuremanager.instance;
const db = clientdb.instance;

objectKinds.set(commondefine.T_TREASURE, {
  record: (id) => (db.getData('treasure')?.[id] ? treasures.getTreasureByTypeID(id) : null),
});
objectKinds.set(commondefine.T_TREASURE_FRAGMENT, {
  record: (id) => (db.getData('treasurechip')?.[id] ? treasures.getTreasureFragmentByTypeID(id) : null),
});
petcalculatemanager.instance.addSource(() => {
  const hero = petmanager.instance.getOnePosPet();
  return hero ? treasures.getAttr(hero) : initAttr();
});
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.TREASURE_LIST, () => treasures.isRedPoint());
