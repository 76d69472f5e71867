import { arsenal } from '#battle/picks/arsenal';
import { commondefine } from '#data/commondefine';
import { objectKinds } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { faqimanager } from '#growth/instruments/faqimanager';
import { drawing, starring } from '#growth/instruments/growing';
import { addGrowth } from '#heroes/power/growths';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const instruments = faqimanager.instance;

objectKinds.set(commondefine.T_FAQI, {
  row: (id) => clientdb.instance.getData('faqi')?.[id] ?? null,
  record: (id) => (clientdb.instance.getData('faqi')?.[id] ? instruments.createFaqiData(id) : null),
});
arsenal.instruments = instruments;
petcalculatemanager.instance.addSource(() => instruments.getAttr());
addGrowth(17, drawing);
addGrowth(49, starring);
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.FAQI, () => instruments.isRedPoint());
