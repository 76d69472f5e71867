import { fills, type Own } from '#ui/popups/named';

const tips = {
  showSetTeamInfoTip: fills('prefab/tips/setteaminfotip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
