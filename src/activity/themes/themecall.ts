import { activitypage } from '#activity/hub/activitypage';
import { activitymamanager } from '#activity/running/activitymamanager';
import type { Cost } from '#data/tools/costs';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord } from '#net/link/protocol';
import type { drawbutton } from '#shop/draws/drawbutton';
import type { Drawer } from '#shop/draws/drawer';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { clock } from '#ui/rewards/clock';
import type { goodsshelf } from '#ui/rewards/goodsshelf';
import { phaseTime } from '#ui/rewards/timeleft';
import { uihelper } from '#ui/uihelper';

/** Numbers separated by semicolons; a single one may come as a number. */
const numbersIn = ({ value }: { value: string | number }): number[] => String(value).split(';').map(Number);

/** The player draws with a theme's tickets; the page shows everything that he can win. */
export class themecall extends activitypage implements Drawer {
  clock_time!: clock;
  img_item!: Sprite;
  text_item!: Label;
  goods_prizes!: goodsshelf;
  btn_help!: Button;
  draw_one!: drawbutton;
  draw_ten!: drawbutton;

  override setViewInfo(record: ActivityControlRecord): void {
    super.setViewInfo(record);
    this.clock_time.show(() => phaseTime(this.viewInfo));
    this.onPress(this.btn_help, () => {
      const { desc: title, value: content } = this.#entries.draw_desc;
      tipsmanager.instance.showHelpTip(null, { title, content });
    });
    this.draw_one.setData(this);
    this.draw_ten.setData(this);
  }

  override updateView(): void {
    const { draw_item_id, draw_desc, draw_dropid_awardid, draw_dropid_awardNum } = this.#entries;
    const counts = numbersIn(draw_dropid_awardNum);
    this.img_item.picture = uihelper.instance.getIconResByID(Number(draw_item_id.value));
    this.text_item.text = countOf(Number(draw_item_id.value));
    this.goods_prizes.show(numbersIn(draw_dropid_awardid).map((id, i) => ({ id, count: counts[i] })));
    this.btn_help.node.active = !!draw_desc;
  }

  get #entries(): Record<string, { desc: string; value: string }> {
    return activitymamanager.instance.getActivityCaseConfig(this.viewInfo.activity);
  }

  price(isTen: boolean): Cost[] {
    const { draw_item_id: item, draw_one_cost: one, draw_ten_cost: ten } = this.#entries;
    return [{ itemId: Number(item.value), need: Number((isTen ? ten : one).value) }];
  }

  drawAgain(isTen: boolean): boolean {
    return Server.ThemeAct.drawLimited(this.viewInfo.activity, Number(isTen));
  }
}
