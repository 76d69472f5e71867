import { activitypage } from '#activity/hub/activitypage';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import type { Button } from '#engine/touch/button';
import type { ActivityControlRecord } from '#net/link/protocol';
import { colour, goldButton, jadeButton, paperText, stamp } from '#ui/blocks';
import { type goodslist, goodsStrip } from '#ui/lists/goodslist';
import { goodsIn } from '#ui/rewards/columns';

/** One thing to do on the channel's platform, with one reward. */
export abstract class sharepage extends activitypage {
  lv_goods!: goodslist;
  btn_share!: Button;
  btn_get!: Button;
  img_get!: Node;
  /** What the channel emits when it is done. */
  protected abstract readonly done: string;

  /** Asks the platform for it. */
  protected abstract act(): void;
  /** Tells the server that it is done. */
  protected abstract report(id: number): void;
  protected abstract claim(id: number): void;

  override setViewInfo(record: ActivityControlRecord): void {
    super.setViewInfo(record);
    const { activity } = record;
    this.addEvt(this.done, () => this.report(activity));
    this.onPress(this.btn_share, () => this.act());
    this.onPress(this.btn_get, () => this.claim(activity));
  }

  override updateView(): void {
    const { count = 0, get_flag: taken = 0 } = this.record;
    this.btn_share.node.active = !count && !taken;
    this.btn_get.node.active = count > 0 && !taken;
    this.img_get.active = count > 0 && taken > 0;
    this.lv_goods.showGoods(goodsIn(this.rows.at(-1)));
  }
}

/** `tells`: what is asked of the player; `action`: the button's word. */
export const sharePage = (name: string, page: sharepage, picture: string, tells: number, action: number): Node =>
  node(
    name,
    { size: [720, 806], with: [page, part(Widget, { top: 0, bottom: 0 })] },
    sprite(
      '',
      'ui/row/light',
      { size: [648, 600], with: part(Widget, { top: 20 }) },
      sprite('', 'effect/glow', { at: [0, 150], size: [330, 330], color: colour.gold }),
      sprite('', picture, { at: [0, 150], size: [190, 190] }),
      paperText('', tells, { at: [0, 12], fontSize: 28, bold: true }),
      goodsStrip('lv_goods', { at: [0, -92] }),
      jadeButton('btn_share', action, { at: [0, -224], width: 260 }),
      goldButton('btn_get', 400348, { at: [0, -224], width: 260 }),
      stamp('img_get', 400349, { at: [0, -224] }),
    ),
  );
