import { artslot } from '#growth/arts/screens/artslot';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** The same where the skills are learned: a touch puts another one in. */
export class skillslot extends artslot {
  protected override open(): void {
    tipsmanager.instance.showTip('prefab/wuxue/wuxueequip', { index: this.place });
  }
  protected override waits(): boolean {
    return wuxuemanager.instance.isCanEquipWuxue(this.place);
  }
}
