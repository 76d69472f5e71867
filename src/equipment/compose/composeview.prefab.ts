import { part } from '#engine/prefab';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { tabView, tabview } from '#ui/views/tabview';

export default () => tabView('composeview', part(tabview, { sysID: SYS_VIEW_ENUM.COMPOSE_MAIN_VIEW }));
