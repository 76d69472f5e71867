import { type Own, opens } from '#ui/popups/named';

const tips = {
  showConfirm2: opens('prefab/tips/confirmtip2', 'callback', 'desc', 'againTipCallBack'),
  showHelpTip: opens('prefab/tips/helptip', 'helpID', 'record'),
  showShartTips: opens('prefab/tips/sharetip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
