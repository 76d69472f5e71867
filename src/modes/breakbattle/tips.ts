import { type Own, opens } from '#ui/popups/named';

const tips = {
  showBreakBattleRewardTip: opens('prefab/breakbattle/breakbattlerewardtip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
