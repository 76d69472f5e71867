import { type Own, opens } from '#ui/popups/named';

const tips = {
  showMysteryTip: opens('prefab/onhook/mysterytip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
