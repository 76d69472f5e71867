import { type Own, opens, takes } from '#ui/popups/named';

const tips = {
  showTokenLotteryScoreTip: opens('prefab/activity/tokenlotteryscoretip', 'data', 'type'),
  showTokenLotteryRankTip: takes('prefab/activity/tokenlotteryranktip'),
  showTokenLotteryTip: takes('prefab/activity/tokenlotterytip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
