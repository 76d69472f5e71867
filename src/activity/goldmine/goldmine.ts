import { digPrice, digsDone, digsLeft } from '#activity/goldmine/digs';
import { activitypage } from '#activity/hub/activitypage';
import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord } from '#net/link/protocol';
import type { pedestal } from '#ui/growth/pedestal';
import { spendOn } from '#ui/growth/spend';
import type { pricetag } from '#ui/icons/pricetag';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { clock } from '#ui/rewards/clock';
import { goodsIn } from '#ui/rewards/columns';
import type { goodsshelf } from '#ui/rewards/goodsshelf';
import { noEnd } from '#ui/rewards/timeleft';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

/** A few digs a week are free; after them the player can pay for some each day, at a rising price. */
export class goldmine extends activitypage {
  clock_time!: clock;
  pedestal_mine!: pedestal;
  goods_dig!: goodsshelf;
  text_free!: Label;
  btn_reward!: Button;
  price_dig!: pricetag;

  override setViewInfo(record: ActivityControlRecord): void {
    super.setViewInfo(record);
    this.clock_time.show(noEnd);
    this.addEvt(NET_EVT.ACTIVITY_DIG_GOLD_MINE, () => this.pedestal_mine.grow());
    spendOn(this.btn_reward, {
      allowed: () => {
        if (!digsLeft().all) tipsmanager.instance.refuse(text(204040));
        return digsLeft().all > 0;
      },
      costs: digPrice,
      send: () => {
        audiomanager.instance.playEffect(AudioConfig.UI_Coins);
        return Server.ActivityDaily.digGoldMine();
      },
    });
  }

  override updateView(): void {
    const { free, all } = digsLeft();
    this.text_free.text = free ? text(148005) + free : `${text(148006)}：${all}`;
    this.goods_dig.show(goodsIn(this.rows[digsDone()]));
    this.price_dig.show(all ? digPrice()[0] : undefined);
    this.btn_reward.node.getComponent(Sprite)!.grey = !all;
  }
}
