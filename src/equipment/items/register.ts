import { commondefine } from '#data/commondefine';
import { objectKinds } from '#data/records/objectkinds';
import { itemmanager } from '#equipment/items/itemmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

objectKinds.set(commondefine.T_ITEM, { record: (id) => itemmanager.instance.getItem(id) });
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.PET_LIST, () => itemmanager.instance.isMergeSummonItem());
