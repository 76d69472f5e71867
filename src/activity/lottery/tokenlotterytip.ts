import { lottery } from '#activity/lottery/lottery';
import { prizelantern } from '#activity/lottery/prizelantern';
import { activitymamanager } from '#activity/running/activitymamanager';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord } from '#net/link/protocol';
import type { drawbutton } from '#shop/draws/drawbutton';
import { BOX, boxState, progressbox } from '#ui/boxes/progressbox';
import type { Goods } from '#ui/goods/goods';
import { countOf } from '#ui/icons/recordof';
import { fillBar } from '#ui/nodes/fillbar';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { clock } from '#ui/rewards/clock';
import { claimTime } from '#ui/rewards/timeleft';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/tokenlotterytip': tokenlotterytip;
  }
}

const tips = tipsmanager.instance;
const tool = commontool.instance;

/** The player draws with tokens. Each draw adds points for a box and for a ranking. */
export class tokenlotterytip extends basetip {
  text_title!: Label;
  clock_time!: clock;
  btn_close!: Button;
  btn_rank!: Button;
  btn_help!: Button;
  btn_reward!: Button;
  btn_addItem!: Button;
  img_Item!: Sprite;
  text_itemNum!: Label;
  node_itemShow!: Node;
  node_box!: Node;
  btn_box!: Button;
  bar_box!: ProgressBar;
  text_bar!: Label;
  draw_one!: drawbutton;
  draw_ten!: drawbutton;
  #lottery!: lottery;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_close, this.hide);
    this.onPress(this.btn_rank, () => tips.showTokenLotteryRankTip(this.#lottery.record));
    this.onPress(this.btn_reward, () => tips.showTokenLotteryScoreTip(this.#lottery.record, 2));
    this.onPress(this.btn_help, () => {
      const { record, chances } = this.#lottery;
      tips.showHelpTip(null, { title: record.activity_name, content: chances });
    });
    this.onPress(this.btn_addItem, () => obtainmanager.instance.showObtainTip(this.#lottery.token));
    this.onPress(this.btn_box, this.#openBox);
  }

  override receive(record: ActivityControlRecord): void {
    const running = new lottery(record);
    this.#lottery = running;
    this.text_title.text = record.activity_name;
    this.clock_time.show(() => claimTime(activitymamanager.instance.renewed(record)));
    this.img_Item.picture = uihelper.instance.getIconResByID(running.token);
    this.draw_one.setData(running);
    this.draw_ten.setData(running);
    this.node_itemShow.children.forEach((node, i) => {
      const list = (i % 3) + 1;
      const prizes = running.prizes(list);
      node.active = prizes.length > 0;
      if (node.active) node.getComponent(prizelantern)!.fly(prizes[i] ?? prizes[0], () => anyOf(prizes, list), i * 1.1);
    });
    this.redrawSoon();
  }

  override redraw(): void {
    const { boxes, nextBox, score, token } = this.#lottery;
    const goal = (nextBox ?? boxes.at(-1))?.score ?? 0;
    this.text_itemNum.text = tool.intToString(countOf(token));
    this.node_box.active = goal > 0;
    if (!goal) return;
    this.text_bar.text = `${score}/${goal}`;
    fillBar(this.bar_box, Math.min(1, score / goal));
    const state = boxState(!nextBox, this.#isFull);
    this.btn_box.node.getComponent(progressbox)!.show(state === BOX.READY ? '领取' : '宝箱', state);
  }

  get #isFull(): boolean {
    const { nextBox, score } = this.#lottery;
    return !!nextBox && score >= nextBox.score;
  }

  #openBox(): void {
    const { record, nextBox } = this.#lottery;
    if (!this.#isFull) tips.showTokenLotteryScoreTip(record, 1);
    else Server.ActivityDraw.takeScoreReward(record.activity, nextBox!.number);
  }
}

/** A random prize: from the first half of the second list, or from the second half of the others. */
function anyOf(prizes: readonly Goods[], list: number): Goods {
  const half = Math.floor(prizes.length / 2);
  const [from, to] = list === 2 ? [0, half] : [Math.max(0, half - 1), prizes.length - 1];
  return prizes[tool.getRandomNum(from, to)];
}
