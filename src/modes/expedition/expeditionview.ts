import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import type { ScrollView } from '#engine/touch/scrollview';
import type { landscape } from '#main/landscape/landscape';
import { SNOW } from '#modes/expedition/expedition';
import { expeditionmanager, STAGES } from '#modes/expedition/expeditionmanager';
import type { snowroad } from '#modes/expedition/snowroad';
import { Server } from '#net/link/csdefmanager';
import { GOLD_SHOP } from '#shop/goods/shopmanager';
import { openShop } from '#shop/shops/openshop';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { waitTime } from '#ui/rewards/timeleft';
import { baseview } from '#ui/views/baseview';

/** How far the player scrolls from one stage to the next, px. */
const PITCH = 173;
/** While the player chooses a blessing the hero stands back by this part of a stage: the next foes stay in view. */
const BACK = 0.5;
/** Seconds of the way to the next stage. */
const WALK = 0.7;

const run = expeditionmanager.instance;
const tips = tipsmanager.instance;

/** The way up the snow mountain: who waits at the next stage, and the hall on the summit. */
export class expeditionview extends baseview {
  land_place!: landscape;
  sv_content!: ScrollView;
  road_up!: snowroad;
  node_max!: Node;
  btn_bag!: Button;
  btn_shop!: Button;
  btn_reset!: Button;
  text_time!: Label;
  text_best!: Label;
  override covers = true;
  #isChoosing = false;
  /** The stage that it was last scrolled to. */
  #from = -1;
  /** The servers have been asked whether the next run may begin, and haven't answered yet. */
  #isAsked = false;
  /** The ledge of the foes who were beaten last is sinking. */
  #isSinking = false;

  override onLoad(): void {
    super.onLoad();
    this.land_place.show(SNOW);
    this.node_max.active = false;
    this.sv_content.content.height = engine.visible.height + (STAGES + BACK) * PITCH;
    this.sv_content.node.on('scrolling', () => this.road_up.lookFrom(STAGES - this.sv_content.offset.y / PITCH), this);
    // By the servers' clock it may still be too early: then they are asked again.
    this.addEvt(NET_EVT.EXPEDITION_QUERY, () => (this.#isAsked = false));
    this.addEvt(NET_EVT.EXPEDITION_CHOOSEBUFF, () => this.#goOn(WALK));
    this.onPress(this.btn_bag, () => tips.showExpeditionBuffBagTip());
    this.onPress(this.btn_shop, () => openShop(GOLD_SHOP));
    this.onPress(this.btn_reset, this.#reset);
  }

  override start(): void {
    run.look.see();
    this.schedule(() => this.#count(), 1);
    this.#count();
    this.redraw();
  }

  override redraw(): void {
    if (this.#isSinking) return;
    const record = run.getExpeditionDB();
    const { barrierID, starMax, barrier } = record;
    this.text_best.text = starMax ? `历史最高：第${starMax}关` : '';
    this.road_up.show(record);
    if (!run.getBattleResult()) {
      this.#goOn();
      return;
    }
    // First the beaten foes leave, then the hero walks on.
    run.setBattleResult(false);
    this.#lookFrom(barrierID - 1);
    this.road_up.walkTo(barrierID - 1, 0);
    const beaten = Object.entries(barrier[barrierID] ?? {}).find(([, { state }]) => state <= 0);
    const cell = beaten && this.road_up.cellAt(barrierID, beaten[0]);
    this.#isSinking = !!cell;
    if (!cell) this.#goOn();
    cell?.sink(() => {
      this.#isSinking = false;
      this.#goOn(WALK);
      this.redrawSoon();
    });
    if (barrierID >= STAGES) this.#feast();
  }

  #lookFrom(passed: number, seconds = 0): void {
    this.#from = passed;
    this.sv_content.scrollToOffset({ y: (STAGES - passed) * PITCH }, seconds);
  }

  #goOn(seconds = 0): void {
    const { barrierID } = run.getExpeditionDB();
    const isChoosing = run.choice.length > 0;
    this.road_up.walkTo(barrierID, seconds);
    const from = isChoosing ? barrierID - BACK : barrierID;
    // Scrolls only after a step of the hero: between two steps the player may look around.
    if (from !== this.#from) this.#lookFrom(from, seconds);
    if (isChoosing && !this.#isChoosing) tips.showExpeditionChooseBuffTip();
    this.#isChoosing = isChoosing;
  }

  /** All stages are cleared. */
  #feast(): void {
    this.node_max.active = true;
    this.node_max.opacity = 0;
    tween(this.node_max)
      .delay(0.4)
      .to(0.2, { opacity: 255 })
      .delay(2.4)
      .to(0.3, { opacity: 0 })
      .call(() => {
        this.node_max.active = false;
      })
      .start();
  }

  // --- the next run

  #count(): void {
    const { wait } = run;
    const isFree = run.getExpeditionDB().resetNum > 0;
    this.text_time.text = wait ? waitTime(wait) : '';
    this.btn_reset.node.find('picture')!.getComponent(Sprite)!.grey = !isFree;
    if (wait || isFree) this.#isAsked = false;
    else if (!this.#isAsked) this.#isAsked = Server.Expedition.query();
  }

  #reset(): void {
    const { wait } = run;
    if (wait) {
      tips.refuse(text(144005) + waitTime(wait));
      return;
    }
    const answered = (answer: number) => {
      if (answer === 2) Server.Expedition.reset();
    };
    tips.showConfirm(answered, text(116157), text(203823), text(101294), text(116157));
  }
}
