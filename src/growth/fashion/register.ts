import { commondefine } from '#data/commondefine';
import { objectKinds } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { fashiondata } from '#growth/fashion/fashiondata';
import { fashionmanager } from '#growth/fashion/fashionmanager';
import { addGrowth } from '#heroes/power/growths';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { features } from '#main/features';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const fashions = fashionmanager.instance;
const rowOf = (id: number) => clientdb.instance.getData('fashion')?.[id] ?? null;

objectKinds.set(commondefine.T_FASHION, {
  row: rowOf,
  record: (id) => (rowOf(id) ? new fashiondata(id) : null),
});
features.fashion = () => fashions.getUseFashionIDList();
petcalculatemanager.instance.addSource(() => fashions.getAttr());
addGrowth(16, () => fashions.steps());
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.FASHION_MAIN_VIEW, () => fashions.isRedPoint());
