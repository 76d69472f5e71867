import { commondefine } from '#data/commondefine';
import { objectKinds } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { holydata } from '#equipment/gems/holydata';
import { holymanager } from '#equipment/gems/holymanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

objectKinds.set(commondefine.T_HOLY, {
  record: (id) => (clientdb.instance.getData('gongfa')?.[id] ? new holydata(id) : null),
});
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.COMPOSE_MAIN_VIEW, () => holymanager.instance.isCanCompose());
