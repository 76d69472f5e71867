import { activity6 } from '#activity/goals/activity6';
import { listPage } from '#activity/hub/listpage';
import { part } from '#engine/prefab';
import { progressRow } from '#ui/rewards/progressrow';

export default () => listPage('activity6', part(activity6), progressRow);
