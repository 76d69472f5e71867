import { fills, type Own, opens } from '#ui/popups/named';

const tips = {
  showArenaChallengeTip: opens('prefab/arena/arenachallengetip'),
  showArenaRewardTip: fills('prefab/arena/arenarewardtip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
