import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';

/** One of several names to choose from: a tab at a popup's side, a row of a short list. */
export class choicecell extends basecomponent {
  btn_choice!: Button;
  text_choice!: Label;

  fill(name: string, chosen: boolean, choose: () => void): void {
    this.text_choice.text = name;
    this.text_choice.color = chosen ? colour.onGold : colour.cream;
    replaceSpriteFrame(this.btn_choice.node, chosen ? 'ui/row/chosen' : 'ui/row/dark');
    this.onPress(this.btn_choice, choose);
  }
}
