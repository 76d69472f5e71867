import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { RichText } from '#engine/text/richtext';
import type { Button } from '#engine/touch/button';
import { caption } from '#ui/blocks';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/confirmtip': confirmtip;
  }
}

interface Question {
  callback?: ((button: number) => void) | null;
  title?: string | null;
  /** May contain markup. Call `escapeText` for texts that players have written. */
  tips?: string | null;
  text1?: string | null;
  text2?: string | null;
  /** 2: only the right button. */
  showMode: number;
  canTouchMask: boolean;
}

/** A question with one or two buttons. If the player closes it in another way, the callback isn't called. */
export class confirmtip extends basetip {
  node_text!: Node;
  text_tips!: RichText;
  btn_1!: Button;
  btn_2!: Button;

  override receive({ callback, title, tips, text1, text2, showMode, canTouchMask }: Question): void {
    this.setTitle(title || text(108008));
    this.text_tips.text = tips ?? '';
    this.frame!.fit(this.node_text, Math.max(this.node_text.height, this.text_tips.node.height));
    this.setCanTouchMask(canTouchMask);
    [this.btn_1, this.btn_2].forEach((button, i) => {
      caption(button, [text1, text2][i] || text([101294, 101295][i]));
      this.onPress(button, () => {
        this.hide();
        callback?.(i + 1);
      });
    });
    if (showMode !== 2) return;
    this.btn_1.active = false;
    this.btn_2.node.x = 0;
  }
}
