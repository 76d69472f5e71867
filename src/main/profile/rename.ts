import { MODIFY_MSG, NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { EditBox } from '#engine/text/editbox';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { cleanName, randomName, readName } from '#main/rolecreate/rolename';
import { Server } from '#net/link/csdefmanager';
import { askFrom } from '#ui/nodes/lockbutton';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/playerinfo/rename': rename;
  }
}

/** Another name: the first change is free. */
export class rename extends basetip {
  text_free!: Label;
  node_cost!: Node;
  text_costnum!: Label;
  edit_box!: EditBox;
  btn_cancel!: Button;
  btn_ok!: Button;

  override onLoad(): void {
    super.onLoad();
    const isFree = playerdata.instance.getIsFirstChangeName();
    this.text_free.node.active = isFree;
    this.node_cost.active = !isFree;
    this.text_costnum.text = clientdb.instance.getCtrlCfgValueByName('nickname_modify_expend') ?? '';
    this.edit_box.text = this.edit_box.placeholder = randomName();
    this.onPress(this.btn_cancel, this.hide);
    this.onPress(this.btn_ok, this.#submit);
    this.addEvt(NET_EVT.PLAYER_MODIFY_ROLE_NAME, () => {
      eventmanager.getInstance().emit(MODIFY_MSG.NAME);
      this.hide();
    });
  }

  #submit(): void {
    const name = cleanName(this.edit_box.text);
    if (!name) tipsmanager.instance.flyMsg(text(100004));
    else if (name === playerdata.instance.getRoleName()) tipsmanager.instance.flyMsg(text(100005));
    else readName(this.edit_box, (checked) => askFrom(this.btn_ok, () => Server.Player.modifyRoleName(checked)));
  }
}
