import { activitymamanager } from '#activity/running/activitymamanager';
import { CELLS, pace, route } from '#activity/wheel/route';
import { turnrewardcell } from '#activity/wheel/turnrewardcell';
import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, TurnAnswer, TurnRecord } from '#net/link/protocol';
import { spendOn } from '#ui/growth/spend';
import { fillBar } from '#ui/nodes/fillbar';
import { askFrom } from '#ui/nodes/lockbutton';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

type Turn = TurnAnswer & { caseID: number };

declare module '#data/events/eventmanager' {
  interface EventArguments {
    ACTIVITYTURN_TURN: [Turn];
  }
}
declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/turnrewardtip': turnrewardtip;
  }
}

/** Tag of the needle's tween. */
const SPIN = 0x5b1;
/** Degrees from one cell to the next. */
const STEP = 360 / CELLS;
const FRESH: TurnRecord = { num: 0, award: [], lastAward: 0 };

const activities = activitymamanager.instance;
const tips = tipsmanager.instance;
const sounds = audiomanager.instance;

/** A wheel of sixteen rewards: each turn wins one that is left. With all of them the player can open the chest. */
export class turnrewardtip extends basetip {
  node_reward!: Node;
  node_needle!: Node;
  node_lamps!: Node;
  node_box!: Node;
  node_chest!: Node;
  node_shine!: Node;
  btn_close!: Button;
  btn_turn!: Button;
  btn_box!: Button;
  /** Covers everything while the wheel turns; a tap skips the animation. */
  btn_skip!: Button;
  bar_progress!: ProgressBar;
  text_title!: Label;
  text_bar!: Label;
  text_num!: Label;
  text_desc!: Label;
  #record!: ActivityControlRecord;
  /** The record without the turn that is being shown. */
  #turns = FRESH;
  /** A turn was requested, and its answer hasn't come yet. */
  #isAsked = false;
  /** The answer for which the wheel is turning. */
  #turn: Turn | undefined;
  /** The cell to which the needle points. */
  #cell = CELLS;

  override onLoad(): void {
    super.onLoad();
    const { ACTIVITYTURN_QUERY, ACTIVITYTURN_TURN } = NET_EVT;
    this.addEvt(ACTIVITYTURN_QUERY, this.#catchUp);
    this.addEvt(ACTIVITYTURN_TURN, this.#spin);
    this.onPress(this.btn_close, this.hide);
    this.onPress(this.btn_box, this.#openBox);
    this.btn_skip.onClick(this.#land, this);
    spendOn(this.btn_turn, {
      allowed: () => this.#canTurn(),
      costs: () => [],
      send: () => this.#ask(),
    });
    new lateeffect(this.node_chest, 'ui_libao').show(true);
    tween(this.node_shine).by(12, { angle: 360 }).forever().start();
    this.schedule(() => this.#blink(), 0.5);
    this.schedule(() => this.#describe(), 1);
  }

  override receive(record: ActivityControlRecord): void {
    this.#record = record;
    this.text_title.text = record.activity_name;
    for (const [cell, row] of Object.entries(activities.getActivityCaseConfig(record.activity)))
      this.#at(Number(cell))?.setData(row);
    this.redraw();
    Server.ActivityTurn.query();
  }

  override redraw(): void {
    if (this.#turn) return;
    this.#turns = { ...FRESH, ...activities.getTurnDB(this.#record.activity) };
    const { award, num, lastAward } = this.#turns;
    for (let cell = 1; cell <= CELLS; cell++) this.#at(cell)!.setCheck(award.includes(cell));
    this.text_bar.text = `${award.length}/${CELLS}`;
    fillBar(this.bar_progress, award.length / CELLS);
    this.text_num.text = text(128016, num);
    this.node_box.active = !lastAward;
    this.node_shine.active = this.#hasAll;
    this.#describe();
  }

  /** Tells how long it is until midnight, when the player gets new turns. */
  #describe(): void {
    this.text_desc.text = this.#turns.firstTime ? commontool.instance.getTimeTo24() + text(204039) : text(204043);
  }

  #at(cell: number): turnrewardcell | undefined {
    return this.node_reward.find(`node_${cell}`)?.getComponent(turnrewardcell) ?? undefined;
  }

  get #hasAll(): boolean {
    return this.#turns.award.length >= CELLS;
  }

  #canTurn(): boolean {
    if (this.#turns.num > 0 && !this.#hasAll) return true;
    tips.refuse(text(this.#turns.num > 0 ? 204044 : 204040));
    return false;
  }

  #openBox(): void {
    const { activity, extra } = this.#record;
    if (this.#hasAll) {
      Server.ActivityTurn.reward(activity);
      return;
    }
    tips.showRewardPreviewTip(text(120043), goodsIn(activities.getActivityExtraConfig(extra)[1], 'reward#', 'num#'));
  }

  // --- a turn

  /** The popup can't be closed before the answer, so that the player sees what he wins. */
  #ask(): boolean {
    this.#isAsked = askFrom(this.btn_close, () => Server.ActivityTurn.turn(this.#record.activity));
    return this.#isAsked;
  }

  /** If the answer to a turn was lost, the record still has what it won: the wheel turns for that. */
  #catchUp(): void {
    const { activity } = this.#record;
    const caseID = activities.getTurnDB(activity)?.award.find((cell) => !this.#turns.award.includes(cell));
    const row = this.#isAsked && caseID && activities.getActivityCaseConfig(activity)[caseID];
    if (row) this.#spin({ caseID, dropData: [{ objectID: row.reward, objectCount: row.num }] });
    else this.redraw();
  }

  override onTouchMask(): void {
    if (!this.btn_close.locked) super.onTouchMask();
  }

  /** The needle draws back, runs from cell to cell, and slows down towards the one that is won. */
  #spin(turn: Turn): void {
    // The record may have come first and started this turn already.
    if (this.#turn || this.#turns.award.includes(turn.caseID)) return;
    this.#turn = turn;
    this.#isAsked = false;
    this.btn_turn.node.getComponent(Sprite)!.grey = true;
    this.btn_skip.active = this.btn_skip.interactable = true;
    const way = route(this.#turns.award, turn.caseID, this.#cell);
    if (!way.length) {
      this.#reward();
      return;
    }
    const needle = this.node_needle;
    const run = tween(needle).by(0.3, { angle: STEP }, { ease: 'quadOut' });
    let { angle } = needle;
    let from = this.#cell;
    way.forEach((cell, i) => {
      angle -= STEP * ((cell - from + CELLS) % CELLS || CELLS);
      from = cell;
      run.to(pace(i, way.length), { angle }).call(() => this.#light(cell));
    });
    run.call(() => this.#land()).start(SPIN);
  }

  #light(cell: number): void {
    this.#at(this.#cell)!.setSelect(false);
    this.#cell = cell;
    this.#at(cell)!.setSelect(true);
    this.#blink();
    sounds.playEffect(AudioConfig.UI_DIANJI_1);
  }

  /** Ends the turn, also when the player skips the animation. */
  #land(): void {
    const { caseID } = this.#turn!;
    stopTweens(this.node_needle, SPIN);
    this.btn_skip.interactable = false;
    this.node_needle.angle = -STEP * caseID;
    this.#light(caseID);
    this.#at(caseID)!.setStop(true);
    sounds.playEffect(AudioConfig.UI_10lianr);
    this.once(() => this.#reward(), 0.8);
  }

  #reward(): void {
    this.btn_skip.active = false;
    const { dropData } = this.#turn!;
    if (dropData?.length) tips.showGetRewardTip(dropData, () => this.valid && this.#rest());
    else this.#rest();
  }

  #rest(): void {
    this.#turn = undefined;
    this.#at(this.#cell)!.setStop(false);
    this.#at(this.#cell)!.setSelect(false);
    this.btn_turn.node.getComponent(Sprite)!.grey = false;
    this.redraw();
  }

  /** Swaps the lamps that are lit and those that aren't. */
  #blink(): void {
    const [lit, dark] = this.node_lamps.children;
    [lit.opacity, dark.opacity] = [dark.opacity, lit.opacity];
  }
}
