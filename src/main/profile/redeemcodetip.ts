import { text } from '#data/text';
import type { EditBox } from '#engine/text/editbox';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/playerinfo/redeemcodetip': redeemcodetip;
  }
}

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
        Server.ActivityDaily.useGiftCode(code);
        audiomanager.instance.palyButtonEffect();
      } else {
        tipsmanager.instance.refuse(text(145001));
      }
    }, this);
    this.onPress(this.btn_addQQ, this.hide);
  }
}
