import { clientdb } from '#data/clientdb';
import { UI_EVT } from '#data/eventdef';
import type { Button } from '#engine/button';
import type { EditBox } from '#engine/editbox';
import { Server } from '#net/csdefmanager';
import { AudioConfig } from '#ui/audioconfig';
import { audiomanager } from '#ui/audiomanager';
import { basetip } from '#ui/basetip';
import { lockButton } from '#ui/lockbutton';
import { tipsmanager } from '#ui/tipsmanager';

const audio = audiomanager.instance;

/** Takes a gift code; the answer shows the rewards. */
export class redeemcodetip extends basetip {
  edit_box!: EditBox;
  btn_gift!: Button;
  btn_addQQ!: Button;

  override onLoad(): void {
    super.onLoad();
    this.btn_gift.onClick(() => {
      const code = this.edit_box.text;
      if (code) {
        lockButton(this.btn_gift.node, [UI_EVT.ADD_TIP]);
        Server.ActivityDaily.useGiftCode(code);
        audio.palyButtonEffect();
      } else {
        audio.playEffect(AudioConfig.UI_Warning);
        tipsmanager.instance.flyMsg(clientdb.instance.getTextByID(145001));
      }
    }, this);
    this.btn_addQQ.onClick(() => {
      audio.palyButtonEffect();
      this.hide();
    }, this);
  }
}
