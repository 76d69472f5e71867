import { limitgift } from '#activity/offers/limitgift';
import { rewardsPopup } from '#activity/offers/rewardstip';
import { part } from '#engine/prefab';
import { packRow } from '#ui/rewards/packrow';

export default () => rewardsPopup('limitgift', part(limitgift), packRow);
