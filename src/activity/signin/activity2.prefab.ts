import { listPage } from '#activity/hub/listpage';
import { activity2 } from '#activity/signin/activity2';
import { part } from '#engine/prefab';
import { progressRow } from '#ui/rewards/progressrow';

export default () => listPage('activity2', part(activity2), progressRow);
