import { activity3 } from '#activity/goals/activity3';
import { listPage } from '#activity/hub/listpage';
import { part } from '#engine/prefab';
import { progressRow } from '#ui/rewards/progressrow';

export default () => listPage('activity3', part(activity3), progressRow);
