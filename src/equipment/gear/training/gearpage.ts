import type { Label } from '#engine/text/label';
import type { equipdata } from '#equipment/gear/equipdata';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import { uihelper } from '#ui/uihelper';
import { basepagecontent } from '#ui/views/basepagecontent';

/** A page for one way in which the piece in a slot grows. */
export abstract class gearpage extends basepagecontent {
  text_name!: Label;
  protected slot!: equipslotdata;

  override updatePage(slot: equipslotdata): void {
    this.slot = slot;
    this.redraw();
  }

  override redraw(): void {
    this.draw(false);
  }

  protected get piece(): equipdata {
    return this.slot.equip!;
  }

  /** `grew`: a step was just taken, so the values count up. */
  protected draw(_grew: boolean): void {
    this.text_name.text = this.piece.getBase().name;
    this.text_name.color = uihelper.instance.getLabelColorByQuality(this.piece.getQuality(), 1);
  }

  /** Called when a step was taken; a page out of sight draws itself when it is shown again. */
  protected readonly grew = (): void => {
    if (this.node.live) this.draw(true);
  };
}
