import { ask } from '#data/ask';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { features, type MarketBanner } from '#main/features';
import { activityEntry } from '#main/scene/systemui';
import { Server } from '#net/link/csdefmanager';
import { colour, nightText, smallJadeButton } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';

/** Grounds of the three looks that an activity can ask for. */
const GROUNDS = [6, 4, 3];

/** Leads to an activity. A press anywhere on it counts. */
export class cell_market_activity extends basecomponent {
  img_ground!: Sprite;
  img_banner!: Sprite;
  text_name!: Label;
  text_desc!: Label;
  text_time!: Label;
  btn_go!: Button;
  /** 0: never, or it has ended. */
  #endsAt = 0;

  override onLoad(): void {
    super.onLoad();
    this.schedule(() => this.#tick(), 1);
  }

  setData(banner: MarketBanner): void {
    const { open } = activityEntry(banner)!;
    this.img_ground.picture = `ui/banner/${GROUNDS[banner.modeltype - 1] ?? GROUNDS[0]}`;
    this.img_banner.picture = `ui2/${banner.indexTypeIcon2}`;
    this.text_name.text = banner.activity_name;
    this.text_desc.text = banner.desc;
    this.#endsAt = banner.endsAt;
    if (banner.endsAt) this.#tick();
    else this.text_time.text = text(411805);
    for (const button of [this.btn_go, this.node.getComponent(Button)!]) button.onClick(open, this);
    showRedPoint(this.node, [326, 48], features.activityWaits(banner));
  }

  /** When the activity has ended, requests the running ones. */
  #tick(): void {
    if (!this.#endsAt) return;
    const left = Math.max(0, this.#endsAt - ask.serverTime());
    this.text_time.text = commontool.instance.getActivityOverTimeStr(left);
    if (left) return;
    this.#endsAt = 0;
    Server.ActivityDaily.queryDailyDB();
  }
}

export const marketActivityCell = (): Node =>
  sprite(
    'cell_market_activity',
    '',
    { size: [692, 118], with: [part(Button), part(cell_market_activity)] },
    sprite('img_ground', 'ui/banner/6', { size: [692, 118] }),
    sprite('', 'effect/glow', { at: [-262, 0], size: [200, 170], color: colour.gold, opacity: 210 }),
    sprite('img_banner', '', { at: [-262, 0], size: [112, 112] }),
    nightText('text_name', '', {
      at: [-180, 28],
      anchor: [0, 0.5],
      size: [370, 42],
      fontSize: 32,
      bold: true,
      color: colour.straw,
    }),
    nightText('text_desc', '', { at: [-180, -8], anchor: [0, 0.5], size: [370, 30], fontSize: 22 }),
    nightText('text_time', '', { at: [-180, -38], anchor: [0, 0.5], fontSize: 20, bold: true, color: 0xffd0c4 }),
    smallJadeButton('btn_go', '前往', { at: [262, -8], width: 128 }),
  );
