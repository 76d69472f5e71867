import { rechargeagaintip } from '#activity/offers/rechargeagaintip';
import { rewardsPopup } from '#activity/offers/rewardstip';
import { part } from '#engine/prefab';
import { progressRow } from '#ui/rewards/progressrow';

export default () => rewardsPopup('rechargeagaintip', part(rechargeagaintip), progressRow);
