import { type Own, takes } from '#ui/popups/named';

const tips = {
  showTurnRewardTip: takes('prefab/activity/turnrewardtip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
