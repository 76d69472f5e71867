import type { Node } from '#engine/node';
import type { RichText } from '#engine/text/richtext';
import type { Button } from '#engine/touch/button';
import type { Toggle } from '#engine/touch/toggle';
import { basetip } from '#ui/popups/basetip';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/confirmtip2': confirmtip2;
  }
}

interface Question {
  callback?: (button: number) => void;
  /** May contain markup. Call `escapeText` for texts that players have written. */
  desc?: string;
  /** Called when the player ticks or unticks "don't ask again". */
  againTipCallBack?: (never: boolean) => void;
}

/** A question with a checkbox "don't ask again". */
export class confirmtip2 extends basetip {
  node_text!: Node;
  text_tips!: RichText;
  btn_1!: Button;
  btn_2!: Button;
  check_again!: Toggle;

  override receive({ callback, desc = '', againTipCallBack }: Question): void {
    this.text_tips.text = desc;
    this.frame!.fit(this.node_text, Math.max(this.node_text.height, this.text_tips.node.height));
    this.check_again.node.on('toggle', (never: boolean) => {
      audiomanager.instance.palyButtonEffect();
      againTipCallBack?.(never);
    });
    [this.btn_1, this.btn_2].forEach((button, i) => {
      this.onPress(button, () => {
        this.hide();
        callback?.(i + 1);
      });
    });
  }
}
