import { activitypage } from '#activity/hub/activitypage';
import { activitymamanager } from '#activity/running/activitymamanager';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, OptionalRecord } from '#net/link/protocol';
import { caption } from '#ui/blocks';
import { BOX, boxState } from '#ui/boxes/progressbox';
import type { progressboxes } from '#ui/boxes/progressboxes';
import type { Goods } from '#ui/goods/goods';
import { c_icon } from '#ui/icons/c_icon';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { clock } from '#ui/rewards/clock';
import { oldPrice } from '#ui/rewards/prices';
import { weekTime } from '#ui/rewards/timeleft';

/** Pairs of columns in a row of boxes, numbered from 0 on. */
const PAIRS = 10;

/** Things to choose from, how many of each, and the points that a gift and a pack bring. */
interface Offer {
  choice_item: number[];
  buy_number: number[];
  cost: number;
  free_score: number;
  buy_score: number;
}

interface ScoreBox extends Record<string, number> {
  id: number;
  score: number;
}

/** The player chooses four things: he gets a part of one for free, or buys all of them in a pack. */
export class activity37 extends activitypage<Offer, object, ScoreBox> {
  clock_time!: clock;
  node_slots!: Node;
  text_free!: Label;
  text_paid!: Label;
  btn_get!: Button;
  btn_buy!: Button;
  text_original!: Label;
  text_score!: Label;
  boxes_score!: progressboxes;

  override setViewInfo(record: ActivityControlRecord): void {
    super.setViewInfo(record);
    this.clock_time.show(weekTime);
    const { cost, free_score, buy_score } = this.#offer;
    const { nowCost = 0, originCost = 0 } = clientdb.instance.getData('topupgiftpack')?.[cost] ?? {};
    this.text_free.text = text(400416, free_score);
    this.text_paid.text = text(400416, buy_score);
    caption(this.btn_buy, text(203989, nowCost));
    this.text_original.text = oldPrice(originCost);
    this.onPress(this.btn_get, () => this.#take());
    this.onPress(this.btn_buy, () => this.#buy());
  }

  override updateView(): void {
    const { reward, buy, optional, score, progress } = this.#state;
    const choices = this.#choices;
    this.node_slots.parts(c_icon).forEach((icon, i) => {
      const goods = choices[optional[i]];
      if (optional[i] && goods) {
        icon.setItemId(goods.id);
        icon.setCount(goods.count ?? 0);
      } else icon.showAdd();
      icon.enableIconClick(() => this.#choose());
    });
    const isFull = optional.every(Boolean);
    this.btn_get.node.getComponent(Sprite)!.grey = !!reward || !isFull;
    this.btn_buy.node.getComponent(Sprite)!.grey = !reward || !!buy;
    this.text_score.text = text(400028, score);
    const boxes = Object.values(this.extras).sort((a, b) => a.id - b.id);
    const states = boxes.map((box) => boxState(progress >= box.score, score >= box.score));
    this.boxes_score.show(
      score,
      boxes.map((box, i) => ({ goal: box.score, state: states[i] })),
      (i) => this.#open(boxes[i], states[i]),
    );
  }

  get #offer() {
    return this.rows[0];
  }
  /** The things to choose from; the one at index 0 is never offered. */
  get #choices(): Goods[] {
    const { choice_item: items, buy_number: counts } = this.#offer;
    return items.map((id, i) => ({ id, count: counts[i] ?? 0 }));
  }
  get #state(): OptionalRecord {
    const record: Partial<OptionalRecord> = activitymamanager.instance.getTopupDB()[this.viewInfo.activity];
    return { score: 0, progress: 0, reward: 0, buy: 0, optional: [0, 0, 0, 0], ...record };
  }

  #choose(): void {
    const { reward, optional } = this.#state;
    if (reward) tipsmanager.instance.refuse(text(400413));
    else {
      tipsmanager.instance.showTip('prefab/activity/activitychoosetip37', {
        goods: this.#choices.slice(1),
        chosen: optional,
        choose: (places: readonly number[]) =>
          Server.ActivityDaily.dailyOptionalChooseItem(this.viewInfo.activity, places),
      });
    }
  }

  #take(): void {
    const { reward, optional } = this.#state;
    if (reward) tipsmanager.instance.refuse(text(400413));
    else if (!optional.every(Boolean)) tipsmanager.instance.refuse(text(400414));
    else Server.ActivityDaily.dailyOptionalFreeReward(`${this.viewInfo.activity}`);
  }

  #buy(): void {
    const { reward, buy } = this.#state;
    if (!reward) tipsmanager.instance.refuse(text(400411));
    else if (buy) tipsmanager.instance.refuse(text(400412));
    else playerdata.instance.usePaidCurrencyToBuy({ topupID: this.#offer.cost, actID: this.viewInfo.activity });
  }

  #open(box: ScoreBox, state: BOX): void {
    if (state === BOX.READY) {
      Server.ActivityDaily.dailyOptionalScoreReward(`${this.viewInfo.activity}`);
      return;
    }
    const goods = Array.from({ length: PAIRS }, (_, i) => ({ itemID: box[`item${i}`], itemNum: box[`num${i}`] }));
    tipsmanager.instance.showBoxRewardTip(
      goods.filter(({ itemID, itemNum }) => itemID > 0 && itemNum > 0),
      text(108021, box.score),
    );
  }
}
