import { placeRewardsPopup } from '#main/ranking/placerewardstip';
import { breakbattlerewardtip } from '#modes/breakbattle/breakbattlerewardtip';

export default () => placeRewardsPopup('breakbattlerewardtip', breakbattlerewardtip, 203987, 204298);
