import { discountsgifttip } from '#activity/offers/discountsgifttip';
import { rewardsPopup } from '#activity/offers/rewardstip';
import { part } from '#engine/prefab';
import { packRow } from '#ui/rewards/packrow';

export default () => rewardsPopup('discountsgifttip', part(discountsgifttip), packRow);
