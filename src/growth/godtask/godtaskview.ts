import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { godCell, godcell } from '#growth/godtask/godcell';
import { godtaskcell } from '#growth/godtask/godtaskcell';
import { type GodLevel, godtaskmanager, TASKS } from '#growth/godtask/godtaskmanager';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import type { pedestal } from '#ui/growth/pedestal';
import type { pxlistview } from '#ui/lists/pxlistview';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateBeast, type latemodel } from '#ui/skeletons/latemodel';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { baseview } from '#ui/views/baseview';

const gods = godtaskmanager.instance;
/** Distance between a level and its bubble. */
const ABOVE = 74;
/** Largest x of a bubble; further out it would leave the screen. */
const OUTMOST = 226;
/** Seconds for which the bubble of a tapped level stays. */
const SHOWN = 2;

const gain = ({ effectType, effectValue }: GodLevel) => clientdb.instance.getAttrStr(effectType, effectValue, ' +');

/** The altar: the gods, the six levels of the chosen god, and the tasks of the player's current level. */
export class godtaskview extends baseview {
  lv_icon!: pxlistview;
  pedestal_god!: pedestal;
  node_god!: Node;
  node_levels!: Node;
  img_attr1!: Sprite;
  text_attr1!: Label;
  img_attr2!: Sprite;
  text_attr2!: Label;
  text_tips_1!: Label;
  text_max!: Label;
  btn_attr!: Button;
  node_tasks!: Node;
  #god = 1;
  #model!: latemodel;
  /** The player has finished a level. The next one shows only after he has closed the popup with the reward. */
  #isDone = false;

  override onLoad(): void {
    super.onLoad();
    this.#model = lateBeast(this.node_god);
    this.lv_icon.cell = godCell;
    this.onPress(this.btn_attr, () => tipsmanager.instance.showAddAttrTip(gods.getAttr()));
    this.node_levels.children.forEach((button, i) => {
      this.onPress(button, () => this.#tell(button, gods.getLevel(this.#god, i + 1)));
    });
    this.addEvt(NET_EVT.GODTASK_REWARD, ({ dropData }) => this.#rewarded(dropData));
    this.#goOn();
  }

  /** Shows the player's current god, and scrolls the list to it. */
  #goOn(): void {
    const { godID } = gods.getGodTaskDB();
    this.gotoGodPage(godID);
    this.lv_icon.scrollToItem(Math.max(0, godID - 3));
  }

  gotoGodPage(god: number): void {
    this.#god = Math.min(god, gods.getMaxID());
    this.#isDone = false;
    for (const { node } of [this.img_attr1, this.img_attr2]) {
      stopTweens(node);
      node.active = false;
    }
    this.redraw();
  }

  override redraw(): void {
    if (this.#isDone) return;
    const now = gods.getGodTaskDB();
    const firsts = Object.values(gods.getGodTaskConfigData()).map((levels) => levels[1]);
    this.lv_icon.show(firsts, godcell, (cell, first) => {
      const isReached = first.godID <= now.godID;
      cell.show(first, isReached, first.godID === this.#god, () => this.#choose(first, isReached));
    });
    this.#model.show(gods.getLevel(this.#god, 1)?.godIcon ?? '');
    this.#drawLevels();
    this.text_max.active = gods.isFinished();
    this.text_tips_1.active = !gods.isFinished();
    const level = gods.getLevel(now.godID, now.godLv);
    this.node_tasks.active = !!level;
    if (!level) return;
    this.text_tips_1.text = text(203747) + gain(level);
    for (const index of TASKS) this.node_tasks.find(`task_${index}`)!.getComponent(godtaskcell)!.show(level, index);
  }

  #choose({ godID, name }: GodLevel, isReached: boolean): void {
    if (isReached && godID !== this.#god) {
      this.gotoGodPage(godID);
      return;
    }
    audiomanager.instance.playEffect(AudioConfig.UI_Warning);
    if (!isReached) tipsmanager.instance.flyMsg(text(203746, name));
  }

  /** Finished levels are lit; a bubble above the current level shows what it will give. */
  #drawLevels(): void {
    const now = gods.getGodTaskDB();
    this.node_levels.children.forEach((button, i) => {
      const level = gods.getLevel(this.#god, i + 1);
      button.active = !!level;
      if (!level) return;
      const isDone = gods.isDone(level);
      const isNow = !isDone && level.godID === now.godID && level.godLv === now.godLv;
      button.find('img')!.getComponent(Sprite)!.grey = !isDone && !isNow;
      button.find('node_lit')!.active = isDone;
      button.find('node_now')!.active = isNow;
      if (!isNow || this.img_attr2.node.active) return;
      this.text_attr2.text = gain(level);
      rise(this.img_attr2.node, button).start();
    });
  }

  /** Shows for a moment what a level gives. The current level has a bubble that stays. */
  #tell(button: Node, level: GodLevel | undefined): void {
    if (!level || button.find('node_now')!.active) return;
    this.text_attr1.text = text(203742) + gain(level);
    rise(this.img_attr1.node, button)
      .delay(SHOWN)
      .to(0.2, { scale: 0.2 })
      .call(() => {
        this.img_attr1.node.active = false;
      })
      .start();
  }

  /** The server sends the new record before this answer: if no task is taken in it, a new level has begun. */
  #rewarded(dropData: Parameters<typeof tipsmanager.instance.showGetRewardTip>[0]): void {
    const { task } = gods.getGodTaskDB();
    this.#isDone = gods.isFinished() || Object.values(task).every(({ s }) => s < 2);
    tipsmanager.instance.showGetRewardTip(dropData, () => {
      if (!this.#isDone || !this.valid) return;
      this.pedestal_god.grow();
      petcalculatemanager.instance.checkAttrTip();
      this.#goOn();
    });
    if (!this.#isDone) this.#goOn();
  }
}

/** Makes a bubble grow above a level; the caller starts the tween. */
function rise(bubble: Node, level: Node) {
  stopTweens(bubble);
  bubble.active = true;
  bubble.setPosition(Math.max(-OUTMOST, Math.min(OUTMOST, level.x)), level.y + ABOVE);
  bubble.scale = 0;
  return tween(bubble).to(0.5, { scale: 1 }, { ease: 'backOut' });
}
