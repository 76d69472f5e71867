import { type Own, takes } from '#ui/popups/named';

const tips = {
  showGodWillTips: takes('prefab/godwill/godwilltips'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
