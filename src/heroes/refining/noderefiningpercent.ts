import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { petmanager } from '#heroes/hero/petmanager';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The will that failed quenches have gathered, and the next one's chance. */
export class noderefiningpercent extends basecomponent {
  txt_percent!: Label;
  txt_rate!: Label;
  bar_will!: ProgressBar;

  override onLoad(): void {
    super.onLoad();
    this.redrawOn(NET_EVT.PET_REFINING_LV);
  }

  override redraw(): void {
    const { bodyLv, bodyWillPower, bodyCurpercent } = petmanager.instance.getOnePosPet()!;
    const share = bodyWillPower / clientdb.instance.getBodyCfgByLv(bodyLv)!.willPower;
    tween(this.bar_will).to(0.3, { progress: share }, { ease: 'quadOut' }).start();
    this.txt_percent.text = `${(100 * share).toFixed(2)}%`;
    this.txt_rate.text = `${text(410011)}${(bodyCurpercent / 100).toFixed(2)}%`;
  }
}
