import { placeRewardsPopup } from '#main/ranking/placerewardstip';
import { goldbossrewardtips } from '#modes/goldboss/goldbossrewardtips';

export default () => placeRewardsPopup('goldbossrewardtips', goldbossrewardtips, 422007, 411619);
