import { part } from '#engine/prefab';
import { artsview } from '#growth/arts/screens/artsview';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { tabView } from '#ui/views/tabview';

const { SHENGONG, SHENGONG_JUEJI, SHENGONG_SHENGONG } = SYS_VIEW_ENUM;

export default () =>
  tabView('shengongview', part(artsview, { sysID: SHENGONG, pages: [SHENGONG_JUEJI, SHENGONG_SHENGONG] }));
