import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { RichText } from '#engine/text/richtext';
import type { Button } from '#engine/touch/button';
import type { ScrollView } from '#engine/touch/scrollview';
import { contentOf, giftsOf, isWaiting, titleOf } from '#main/letters/letter';
import type { LetterRecord } from '#net/link/protocol';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/awardcenter/awardcenterinfotip': awardcenterinfotip;
  }
}

/** Longer letters scroll, so that the button stays on the screen. */
const HIGHEST = 600;

/** A whole letter, as it was when it was opened. */
export class awardcenterinfotip extends basetip {
  text_head!: Label;
  node_content!: Node;
  sv_content!: ScrollView;
  text_content!: RichText;
  lv_content!: goodslist;
  btn_get!: Button;
  node_got!: Node;

  override receive({ data, handlerTakeAward }: { data: LetterRecord; handlerTakeAward: () => void }): void {
    this.text_head.text = titleOf(data);
    this.text_content.text = contentOf(data);
    this.lv_content.showGoods(giftsOf(data).gifts);
    this.btn_get.node.active = isWaiting(data);
    this.node_got.active = !isWaiting(data);
    this.sv_content.content.getComponent(Layout)!.apply();
    this.frame!.fitList(this.sv_content, HIGHEST);
    this.node_content.height = this.sv_content.node.height + 24;
    this.onPress(this.btn_get, () => {
      handlerTakeAward();
      this.hide();
    });
  }
}
