import type { Button } from '#engine/touch/button';
import { configEnum } from '#startup/urlconfig';
import { caption } from '#ui/blocks';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/login/xyconfirmtip': xyconfirm;
  }
}

interface Params {
  /** Gets 1 for a refusal, 2 for consent. */
  callback: (answer: number) => void;
  /** Whether there are buttons to answer; without them it is only for reading. */
  showBtn?: boolean;
}

/** Asks for consent to the agreements, and stays until it is answered. */
export class xyconfirm extends basetip {
  btn_1!: Button;
  btn_2!: Button;
  btn_3!: Button;
  btn_4!: Button;

  override onLoad(): void {
    super.onLoad();
    this.setTitle(configEnum.getTextByID(102110)!);
    caption(this.btn_1, configEnum.getTextByID(102112)!);
    caption(this.btn_2, configEnum.getTextByID(102113)!);
    this.btn_3.onClick(() => tipsmanager.instance.showAgeTips(2), this);
    this.btn_4.onClick(() => tipsmanager.instance.showAgeTips(3), this);
  }

  override receive({ callback, showBtn = true }: Params): void {
    this.setCanTouchMask(!showBtn);
    this.node.find('tip_frame/btn_close')!.active = !showBtn;
    [this.btn_1, this.btn_2].forEach((button, i) => {
      button.active = showBtn;
      this.onPress(button, () => {
        this.hide();
        callback(i + 1);
      });
    });
  }
}
