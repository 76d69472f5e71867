import { fills, type Own } from '#ui/popups/named';

const tips = {
  showOnHookRewardTip: fills('prefab/onhook/hookrewardtip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
