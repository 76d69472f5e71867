import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import { holymanager } from '#equipment/gems/holymanager';
import { effectsOf } from '#heroes/power/attributes';
import { Server } from '#net/link/csdefmanager';
import type { c_icon } from '#ui/icons/c_icon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { uihelper } from '#ui/uihelper';

interface Choice {
  holyId: number;
  slotdata: equipslotdata;
  idx: number;
  /** The kind that sits in the socket, 0 for none. */
  curholy: number;
  count: number;
}

/** A kind of gem that fits a socket. */
export class selectholycell extends basecomponent {
  icon_gem!: c_icon;
  text_name!: Label;
  text_attribute!: Label;
  node_set!: Node;
  btn_wear!: Button;
  btn_replace!: Button;

  setData({ holyId, slotdata, idx, curholy, count }: Choice): void {
    const db = clientdb.instance;
    const row = db.getBaseVoById_not_Clone('gongfa', holyId)!;
    this.icon_gem.setItemId(holyId);
    this.icon_gem.setCount(count);
    this.text_name.text = row.name;
    this.text_name.color = uihelper.instance.getLabelColorByQuality(row.quality);
    const attributes = Object.entries(effectsOf(row));
    this.text_attribute.text = attributes.map(([id, value]) => db.getAttrStr(Number(id), value)).join('\n');
    this.node_set.active = curholy === holyId;
    this.btn_wear.active = !curholy;
    this.btn_replace.active = curholy > 0 && curholy !== holyId;
    for (const button of [this.btn_wear, this.btn_replace]) {
      this.onPress(button, () => {
        const gem = holymanager.instance.getOneUnHolyByBaseID(holyId);
        Server.Holy.useHoly(slotdata.svrID, idx, gem);
      });
    }
  }
}
