import { UI_EVT } from '#data/eventdef';
import { text } from '#data/text';
import type { Button } from '#engine/button';
import type { EditBox } from '#engine/editbox';
import { Server } from '#net/csdefmanager';
import { audiomanager } from '#ui/audiomanager';
import { basetip } from '#ui/basetip';
import { lockButton } from '#ui/lockbutton';
import { tipsmanager } from '#ui/tipsmanager';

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
        lockButton(this.btn_gift, [UI_EVT.ADD_TIP]);
        Server.ActivityDaily.useGiftCode(code);
        audiomanager.instance.palyButtonEffect();
      } else {
        tipsmanager.instance.refuse(text(145001));
      }
    }, this);
    this.onPress(this.btn_addQQ, this.hide);
  }
}
