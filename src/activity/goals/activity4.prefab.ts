import { activity4 } from '#activity/goals/activity4';
import { listPage } from '#activity/hub/listpage';
import { part } from '#engine/prefab';
import { progressRow } from '#ui/rewards/progressrow';

export default () => listPage('activity4', part(activity4), progressRow);
