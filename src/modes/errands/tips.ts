import { type Own, takes } from '#ui/popups/named';

const tips = {
  showBountyChooseTip: takes('prefab/bounty/bountychoosetip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
