import { type Own, opens } from '#ui/popups/named';

const tips = {
  showLevelUpTip: opens('prefab/tips/leveluptip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
