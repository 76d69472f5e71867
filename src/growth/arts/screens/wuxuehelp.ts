import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/wuxue/wuxuehelp': wuxuehelp;
  }
}

/** Explains one tier of the arts, 0 to 3. */
export class wuxuehelp extends basetip {
  txt_title!: Label;
  txt_desc!: Label;

  override receive(tier: number): void {
    this.txt_title.text = text(427001 + tier);
    this.txt_desc.text = text(427005 + tier);
  }
}
