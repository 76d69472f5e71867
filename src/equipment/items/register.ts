import { commondefine } from '#data/commondefine';
import { objectKinds } from '#data/records/objectkinds';
import { itemmanager } from '#equipment/items/itemmanager';

objectKinds.set(commondefine.T_ITEM, { record: (id) => itemmanager.instance.getItem(id) });
