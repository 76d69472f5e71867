import { listPage } from '#activity/hub/listpage';
import { activity27 } from '#activity/packs/activity27';
import { part } from '#engine/prefab';
import { packRow } from '#ui/rewards/packrow';

export default () => listPage('activity27', part(activity27), packRow);
