import { type Own, opens } from '#ui/popups/named';

const tips = {
  showWorldBossRankTip: opens('prefab/worldboss/worldbossranktip'),
  showWorldBossRewardTip: opens('prefab/worldboss/worldbossrewardtip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
