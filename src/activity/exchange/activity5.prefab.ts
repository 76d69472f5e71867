import { activity5 } from '#activity/exchange/activity5';
import { listPage } from '#activity/hub/listpage';
import { part } from '#engine/prefab';
import { packRow } from '#ui/rewards/packrow';

export default () => listPage('activity5', part(activity5), packRow);
