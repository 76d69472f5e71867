import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Label } from '#engine/text/label';
import { petmanager } from '#heroes/hero/petmanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import { fillBar } from '#ui/nodes/fillbar';

/** The will that failed quenches have gathered, and the next one's chance. */
export class noderefiningpercent extends basecomponent {
  txt_percent!: Label;
  txt_rate!: Label;
  bar_will!: ProgressBar;

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  override redraw(): void {
    const { bodyLv, bodyWillPower, bodyCurpercent } = petmanager.instance.getOnePosPet()!;
    const share = bodyWillPower / clientdb.instance.getBodyCfgByLv(bodyLv)!.willPower;
    fillBar(this.bar_will, share);
    this.txt_percent.text = `${(100 * share).toFixed(2)}%`;
    this.txt_rate.text = `${text(410011)}${(bodyCurpercent / 100).toFixed(2)}%`;
  }
}
