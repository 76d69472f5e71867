import { type Own, opens } from '#ui/popups/named';

const tips = {
  showServerList: opens('prefab/login/serverlist', 'selTitleIdx', 'selSvrID', 'func'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
