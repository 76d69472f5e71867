import { type Own, takes } from '#ui/popups/named';

const tips = {
  showRotatingCardTip: takes('prefab/activity/rotatingcardtip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
