import { artslot } from '#growth/arts/screens/artslot';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** A battle slot on the page of ultimate skills: a tap opens the choice of skills. */
export class skillslot extends artslot {
  protected override open(): void {
    tipsmanager.instance.showTip('prefab/wuxue/wuxueequip', { index: this.place });
  }
  protected override waits(): boolean {
    return wuxuemanager.instance.isCanEquipWuxue(this.place);
  }
}
