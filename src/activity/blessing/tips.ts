import { type Own, takes } from '#ui/popups/named';

const tips = {
  showBlessingTip: takes('prefab/activity/blessingtip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
