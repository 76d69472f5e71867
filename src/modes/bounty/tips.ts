import { type Own, opens, takes } from '#ui/popups/named';

const tips = {
  showBountyDispatchTip: takes('prefab/bounty/bountydispatchtip'),
  showBountyLevelTip: opens('prefab/bounty/bountyleveltip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
