import { type Own, opens } from '#ui/popups/named';

const tips = {
  showInviteList: opens('prefab/onhook/inviteList', 'mapid', 'type'),
  showMatchList: opens('prefab/onhook/matchlist'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
