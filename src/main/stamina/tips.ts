import { type Own, opens } from '#ui/popups/named';

const tips = {
  showBuyAliveTip: opens('prefab/onhook/buyalive'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
