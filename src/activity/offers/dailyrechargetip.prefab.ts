import { dailyrechargetip } from '#activity/offers/dailyrechargetip';
import { rewardsPopup } from '#activity/offers/rewardstip';
import { part } from '#engine/prefab';
import { progressRow } from '#ui/rewards/progressrow';

export default () => rewardsPopup('dailyrechargetip', part(dailyrechargetip), progressRow);
