import { sdkmanager } from '#channel/sdkmanager';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/recharge/rechargeguidetip': rechargeguidetip;
  }
}

/** Tells the player whom to ask about a failed payment. */
export class rechargeguidetip extends basetip {
  text_btm_tip!: Label;
  btn_copy!: Button;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.setMaskUIOpacity(100);
    const contact = text(400535);
    this.text_btm_tip.text = text(400534, contact);
    this.onPress(this.btn_copy, () => {
      sdkmanager.instance.setClipboardData(contact, (copied) => {
        if (copied) tipsmanager.instance.flyMsg(text(400537));
      });
    });
  }
}
