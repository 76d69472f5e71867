import { type Own, opens } from '#ui/popups/named';

const tips = {
  showGoldBossRankTip: opens('prefab/goldboss/goldbossranktips'),
  showGoldBossRewardTip: opens('prefab/goldboss/goldbossrewardtips'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
