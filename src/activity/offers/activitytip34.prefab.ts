import { activitytip34 } from '#activity/offers/activitytip34';
import { rewardsPopup } from '#activity/offers/rewardstip';
import { part } from '#engine/prefab';
import { packRow } from '#ui/rewards/packrow';

export default () => rewardsPopup('activitytip34', part(activitytip34), packRow);
