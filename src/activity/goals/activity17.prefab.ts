import { activity17 } from '#activity/goals/activity17';
import { listPage } from '#activity/hub/listpage';
import { part } from '#engine/prefab';
import { progressRow } from '#ui/rewards/progressrow';

export default () => listPage('activity17', part(activity17), progressRow);
