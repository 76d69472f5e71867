import { type Own, takes } from '#ui/popups/named';
import { openPath } from '#ui/popups/opentip';

const tips = {
  showOtherPlayerInfoTip: takes('prefab/tips/otherplayerheroinfo'),
  /** `source` tells the popup where it was asked for. */
  showOpponentInfo: (info: object, source?: unknown): void =>
    openPath('prefab/tips/opponentinfo', source ? { ...info, source } : info),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
