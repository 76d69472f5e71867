import { activitypage } from '#activity/hub/activitypage';
import type { EventName } from '#data/events/eventmanager';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import type { Button } from '#engine/touch/button';
import type { ActivityControlRecord, ShareRecord } from '#net/link/protocol';
import { goldButton, paperText, stamp } from '#ui/blocks';
import { growing } from '#ui/growth/pedestal';
import { type goodslist, goodsStrip } from '#ui/lists/goodslist';
import { goodsIn } from '#ui/rewards/columns';

/** A page with one task on the channel's platform, and one reward. */
export abstract class sharepage extends activitypage<object, ShareRecord> {
  lv_goods!: goodslist;
  btn_share!: Button;
  btn_get!: Button;
  img_get!: Node;
  /** The event that the channel emits when the task is done. */
  protected abstract readonly done: EventName;

  /** Starts the task on the platform. */
  protected abstract act(): void;
  /** Tells the server that it is done. */
  protected abstract report(id: string): void;
  protected abstract claim(id: string): void;

  override setViewInfo(record: ActivityControlRecord): void {
    super.setViewInfo(record);
    const id = `${record.activity}`;
    this.addEvt(this.done, () => this.report(id));
    this.onPress(this.btn_share, () => this.act());
    this.onPress(this.btn_get, () => this.claim(id));
  }

  override updateView(): void {
    const { count = 0, get_flag: taken = 0 } = this.record;
    this.btn_share.node.active = !count && !taken;
    this.btn_get.node.active = count > 0 && !taken;
    this.img_get.active = count > 0 && taken > 0;
    this.lv_goods.showGoods(goodsIn(this.rows.at(-1)));
  }
}

/** `tells`: text about the task; `action`: text on the button. */
export const sharePage = (name: string, page: sharepage, picture: string, tells: number, action: number): Node =>
  node(
    name,
    { size: [720, 806], with: [page, part(Widget, { top: 0, bottom: 0 })] },
    sprite(
      '',
      'ui/podium/night',
      { size: [648, 460], with: part(Widget, { top: 22 }) },
      growing('', { at: [0, 30], light: 0xffc040 }, sprite('', picture, { size: [480, 348] })),
    ),
    node(
      '',
      { size: [720, 324], with: part(Widget, { top: 482, bottom: 0 }) },
      paperText('', tells, { at: [0, 122], fontSize: 28, bold: true }),
      goodsStrip('lv_goods', { at: [0, 28] }),
      goldButton('btn_share', action, { at: [0, -96], width: 320 }),
      goldButton('btn_get', 400348, { at: [0, -96], width: 320 }),
      stamp('img_get', 400349, { at: [0, -96] }),
    ),
  );
