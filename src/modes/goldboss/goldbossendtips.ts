import type { BattleEnd } from '#battle/result/battleend';
import { scoretip } from '#battle/result/scoretip';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { goldbossmanager } from '#modes/goldboss/goldbossmanager';
import { burst } from '#ui/growth/burst';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/goldboss/goldbossendtips': goldbossendtips;
  }
}

/** How many waves the line has held, and what that brought. */
export class goldbossendtips extends scoretip {
  node_record!: Node;
  text_best!: Label;
  text_today!: Label;

  protected override showEnd(end: BattleEnd): void {
    super.showEnd(end);
    this.settled();
  }

  protected override cheer(isRecord: boolean): void {
    super.cheer(isRecord);
    if (!isRecord) return;
    this.node_record.active = true;
    this.node_record.scale = 2.6;
    tween(this.node_record)
      .to(0.25, { scale: 1 }, { ease: 'quadIn' })
      .call(() => burst(this.node_record, 560))
      .start();
  }

  protected override settled(): void {
    const { historyRecode, todayRecode } = goldbossmanager.instance;
    this.text_best.text = `${historyRecode}${text(422009)}`;
    this.text_today.text = `${todayRecode}${text(422009)}`;
  }
}
