import { type Own, opens } from '#ui/popups/named';

const tips = {
  showExpeditionChooseBuffTip: opens('prefab/expedition/expeditionchoosebufftip'),
  showExpeditionBuffBagTip: opens('prefab/expedition/expeditionbuffbagtip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
