import { listPage } from '#activity/hub/listpage';
import { activity16 } from '#activity/packs/activity16';
import { part } from '#engine/prefab';
import { packRow } from '#ui/rewards/packrow';

export default () => listPage('activity16', part(activity16), packRow);
