import { part } from '#engine/prefab';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { tabView, tabview } from '#ui/views/tabview';

export default () => tabView('actorlvupview', part(tabview, { sysID: SYS_VIEW_ENUM.PET_TRAIN_VIEW }));
