import { type Own, opens, takes } from '#ui/popups/named';

const tips = {
  showTreasureSuitTip: takes('prefab/treasure/treasuresuittip'),
  showTreasureTip: opens('prefab/treasure/treasuretip', 'treasure', 'isShowUp'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
