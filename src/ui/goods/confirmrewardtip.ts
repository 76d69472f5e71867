import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { caption } from '#ui/blocks';
import type { Goods } from '#ui/goods/goods';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/confirmrewardtip': confirmrewardtip;
  }
}

/** Values of `status`. */
const CLAIMABLE = 1;
const NOT_YET = 2;
const CLAIMED = 3;

interface Box {
  callback?: () => void;
  items: readonly Goods[];
  title?: string;
  message: string;
  status: number;
  buttonText?: string;
}

/** The contents of a progress box, to be claimed when it is ready. */
export class confirmrewardtip extends basetip {
  text_msg!: Label;
  lv_icon!: goodslist;
  node_claim!: Node;
  btn_reward!: Button;
  node_rewarded!: Node;

  override receive({ callback, items, title, message, status, buttonText }: Box): void {
    this.setTitle(title || text(108008));
    this.text_msg.text = message;
    this.lv_icon.showGoods(items);
    this.node_rewarded.active = status === CLAIMED;
    this.btn_reward.active = status === CLAIMABLE || status === NOT_YET;
    if (!status) this.frame!.fit(this.node_claim, 0);
    this.btn_reward.node.getComponent(Sprite)!.grey = status === NOT_YET;
    caption(this.btn_reward, buttonText || text(108012));
    this.onPress(this.btn_reward, () => {
      if (status === CLAIMABLE) this.hide();
      callback?.();
    });
  }
}
