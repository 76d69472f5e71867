import type { basetip } from '#ui/popups/basetip';
import { type Own, takes } from '#ui/popups/named';
import { Single } from '#ui/popups/single';

const changes = new Single('prefab/tips/attrchangetip');
/** Status of a popup that is closing. */
const LEAVING = 3;

const tips = {
  showAttrFullTip: takes('prefab/tips/attrfulltip'),
  showAddAttrTip: takes('prefab/tips/addattrtip'),
  showAddAttrtipforpet: takes('prefab/tips/addattrtipforpet'),
  showHaloTip: takes('prefab/tips/halotip'),
  /** Shows how the hero's attributes changed, in the popup that is still open if there is one. */
  showAttrChangeTip(titleData: unknown, changeAttr: unknown): void {
    const tip = changes.tip as (basetip & { getStatus(): number; receive(change: object): void }) | null;
    if (tip && tip.getStatus() !== LEAVING) tip.receive({ titleData, changeAttr });
    else changes.open({ titleData, changeAttr });
  },
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
