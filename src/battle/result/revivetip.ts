import { gathermanager } from '#battle/entry/gathermanager';
import { UI_EVT } from '#data/events/eventdef';
import { setting } from '#data/tables/setting';
import type { Cost } from '#data/tools/costs';
import { engine } from '#engine/engine';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { adbutton } from '#main/adverts/adbutton';
import { Server } from '#net/link/csdefmanager';
import type { pricetag } from '#ui/icons/pricetag';
import { countOf } from '#ui/icons/recordof';
import { askFrom } from '#ui/nodes/lockbutton';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/gather/tips/revivetip': revivetip;
  }
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** Whether the fallen hero is revived. */
    GATHER_ROLE_REVIVE: [isRevived: boolean];
  }
}

/** Seconds to decide, at any game speed; they stop while the app is hidden. */
const PATIENCE = 10;

/** The hero has fallen: another life for a price, or the end. A refused or unanswered request leaves the choice. */
export class revivetip extends basetip {
  text_time!: Label;
  text_revivenum!: Label;
  price_revive!: pricetag;
  btn_1!: Button;
  btn_2!: Button;
  ad_revive!: adbutton;
  #left = PATIENCE;
  /** False once an advert was chosen: the player has as much time as that takes. */
  #isHurried = true;
  #isRevived = false;
  #done: (isRevived: boolean) => void = () => {};

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.frame!.btn_close.active = false;
    const { rules, revives } = gathermanager.instance.battle!;
    this.text_revivenum.text = `剩余次数：${rules.revives - revives}`;
    this.redraw();
    this.onPress(this.btn_1, this.hide);
    this.onPress(this.btn_2, this.#ask);
    this.ad_revive.started = () => {
      this.#isHurried = false;
    };
    this.addEvt(UI_EVT.GATHER_ROLE_REVIVE, this.#answered);
  }

  override receive(done: (isRevived: boolean) => void): void {
    this.#done = done;
  }

  /** The price changes when the last stone is used up. */
  override redraw(): void {
    this.price_revive.show(this.#price);
  }

  override update(): void {
    if (this.#isHurried && !this.btn_2.locked) this.#left -= engine.realDelta;
    this.text_time.text = Math.ceil(this.#left);
    // When the battle ends, so does the question.
    if (this.#left <= 0 || gathermanager.instance.battle?.state.result) this.hide();
  }

  override hideOver(): void {
    this.#done(this.#isRevived);
  }

  /** A stone or, without one, diamonds. */
  get #price(): Cost {
    const stone = setting('fight_resurrection_item1');
    if (countOf(stone) > 0) return { itemId: stone, need: 1 };
    return { itemId: setting('fight_resurrection_item2'), need: setting('fight_resurrection_item2_num') };
  }

  #ask(): void {
    const { itemId, need } = this.#price;
    if (countOf(itemId) < need) {
      tipsmanager.instance.refuse('缺少复活道具！');
      return;
    }
    const { revive = () => Server.SceneGather.callRevive() } = gathermanager.instance.battle!.plan.mode;
    // Both buttons wait for the answer; if it is a refusal, the time starts again.
    if (askFrom([this.btn_1, this.btn_2], revive)) this.#left = PATIENCE;
  }

  #answered(isRevived: boolean): void {
    this.#isRevived = isRevived;
    if (isRevived) this.hide();
    else tipsmanager.instance.refuse('复活失败！');
  }
}
