import { DAYS, daysLeft, daysSince } from '#activity/funds/thirtydays';
import { activitypage } from '#activity/hub/activitypage';
import { activitymamanager } from '#activity/running/activitymamanager';
import { isOpenToday } from '#activity/running/waits';
import { DIAMOND } from '#data/goods';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import { caption } from '#ui/blocks';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { clock } from '#ui/rewards/clock';
import { goodsIn } from '#ui/rewards/columns';
import type { goodsshelf } from '#ui/rewards/goodsshelf';
import { dayTime, noEnd } from '#ui/rewards/timeleft';
import { uihelper } from '#ui/uihelper';

const ACTIVATE = { 1: 203896, 2: 203897 };

/** A card that is filled by recharges and pays for thirty days: the month's (1), or the large one (2). */
export class monthlycard extends activitypage<object, object, { type: number; day: number }> {
  page: 1 | 2 = 1;
  clock_time!: clock;
  img_all!: Sprite;
  text_all!: Label;
  img_daily!: Sprite;
  text_daily!: Label;
  text_valid!: Label;
  text_left!: Label;
  goods_day!: goodsshelf;
  node_bar!: Node;
  bar_total!: ProgressBar;
  text_total!: Label;
  btn_active!: Button;
  btn_get!: Button;
  node_taken!: Node;
  clock_midnight!: clock;

  override onLoad(): void {
    super.onLoad();
    this.text_valid.text = text(204350, DAYS);
    caption(this.btn_active, text(ACTIVATE[this.page]));
    this.clock_time.show(noEnd);
    this.clock_midnight.show(dayTime);
    this.onPress(this.btn_active, () => tipsmanager.instance.showRechargeView());
    this.onPress(this.btn_get, () => Server.ActivityDaily.takeMonthCardAward(this.viewInfo.activity, this.page));
  }

  override updateView(): void {
    const activities = activitymamanager.instance;
    const rows = activities.getActivityCaseConfig(this.viewInfo.activity);
    const { desc: daily = 0, itemId, cost = 0 } = rows[this.page] ?? {};
    const { total = 0, actDay = 0, useDay = 0 } = activities.getMonthDB()[this.page] ?? {};
    this.img_all.picture = this.img_daily.picture = uihelper.instance.getIconResByID(itemId || DIAMOND);
    this.text_all.text = DAYS * daily;
    this.text_daily.text = daily;
    const isActive = total >= cost;
    const isOpen = isOpenToday(useDay);
    this.node_bar.active = this.btn_active.node.active = !isActive;
    this.text_total.text = `${text(143005)}${total}/${cost}`;
    this.bar_total.progress = total / cost;
    this.btn_get.node.active = this.clock_midnight.node.active = isActive && isOpen;
    this.node_taken.active = isActive && !isOpen;
    this.text_left.text = actDay ? text(203992, daysLeft(actDay, useDay)) : '';
    const today = daysSince(actDay) + 1;
    const rewards = Object.values(this.extras).filter(({ type, day }) => type === this.page && day === today);
    const goods = rewards.flatMap((row) => goodsIn(row));
    this.goods_day.node.x = (-this.goods_day.step * (goods.length - 1)) / 2;
    this.goods_day.show(goods, isActive && !isOpen);
  }
}
