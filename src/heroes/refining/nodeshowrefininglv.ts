import { clientdb } from '#data/tables/clientdb';
import type { Label } from '#engine/text/label';
import { petmanager } from '#heroes/hero/petmanager';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The name of the hero's body level. */
export class nodeshowrefininglv extends basecomponent {
  txt_lv!: Label;

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  override redraw(): void {
    this.txt_lv.text = clientdb.instance.getBodyCfgByLv(petmanager.instance.getOnePosPet()!.bodyLv)!.name;
  }
}
