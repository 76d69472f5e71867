import { type Own, opens } from '#ui/popups/named';

const tips = {
  showNewbieTaskTip: opens('prefab/onhook/newbietaskTip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
