import { fills, type Own } from '#ui/popups/named';

const tips = {
  showTowerRewardTip: fills('prefab/tower/towerrewardtip'),
  showTowerRankTip: fills('prefab/tower/towerranktip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
