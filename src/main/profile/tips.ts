import { type Own, opens } from '#ui/popups/named';

const tips = {
  showRename: opens('prefab/playerinfo/rename'),
  showSetTips: opens('prefab/playerinfo/settip'),
  showChangeHead: opens('prefab/playerinfo/changehead'),
  showRedeemCodeTip: opens('prefab/playerinfo/redeemcodetip'),
  showSelfSettingInfo: opens('prefab/playerinfo/playerinfo'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
