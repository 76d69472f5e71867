import { type Own, opens } from '#ui/popups/named';
import { openPath } from '#ui/popups/opentip';

const tips = {
  showAwakeItemPreview: opens('prefab/team/selectawakeItem', 'itemID', 'pet', 'needNum', 'choose', 'idx', 'callBack'),
  /** Lies beneath the popups that are open. */
  showAwakeSuccessTip: (params: unknown): void => openPath('prefab/tips/awakesuccesstip', params, undefined, 0),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
