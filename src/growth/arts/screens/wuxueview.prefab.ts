import { part } from '#engine/prefab';
import { artsview } from '#growth/arts/screens/artsview';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { tabView } from '#ui/views/tabview';

const { WUXUE, WUXUE_XINFA, WUXUE_GONGFA, SHENGONG_JUEJI, SHENGONG_SHENGONG } = SYS_VIEW_ENUM;
const pages = [WUXUE_XINFA, WUXUE_GONGFA, SHENGONG_JUEJI, SHENGONG_SHENGONG];

export default () => tabView('wuxueview', part(artsview, { sysID: WUXUE, pages }));
