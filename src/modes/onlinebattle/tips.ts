import { fills, type Own, opens } from '#ui/popups/named';

const tips = {
  showOnlineBattleRewardTip: opens('prefab/onlinebattle/onlinebattlerewardtip'),
  showOnlineBattleRecordTip: opens('prefab/onlinebattle/onlinebattlerecordtip'),
  showOnlineBattleChallengeTip: opens('prefab/onlinebattle/onlinebattlechallengetip'),
  showOnlineBattleTeamTip: opens('prefab/onlinebattle/onlinebattleteamtip'),
  showOnlineBattleContentTip: fills('prefab/onlinebattle/onlinebattlecontenttip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
