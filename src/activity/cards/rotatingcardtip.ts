import { rotatingcardcell } from '#activity/cards/rotatingcardcell';
import { activitymamanager } from '#activity/running/activitymamanager';
import { ask } from '#data/ask';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { SENIOR_ORDER } from '#data/goods';
import { requests } from '#data/requests';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, CardRecord } from '#net/link/protocol';
import { burst } from '#ui/growth/burst';
import { canPay } from '#ui/growth/spend';
import type { pricetag } from '#ui/icons/pricetag';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { clock } from '#ui/rewards/clock';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/rotatingcardtip': rotatingcardtip;
  }
}

const PLACES = [1, 2, 3, 4, 5, 6];
/** Seconds to wait for an answer; after that the cards show again what they were. */
const PATIENCE = 6;
/** Seconds in which the six cards become one, and for which the hero is shown. */
const [MELT, ENTRANCE] = [0.5, 1.8];

const activities = activitymamanager.instance;
const tips = tipsmanager.instance;
const sounds = audiomanager.instance;

/** Six cards: they are turned until all show the same hero, who then joins the player. */
export class rotatingcardtip extends basetip {
  node_card!: Node;
  node_show!: Node;
  node_hero!: Node;
  btn_close!: Button;
  btn_start!: Button;
  btn_exchange!: Button;
  /** Covers everything during an animation; a tap skips it. */
  btn_skip!: Button;
  price_ticket!: pricetag;
  clock_time!: clock;
  text_title!: Label;
  #record!: ActivityControlRecord;
  #cells: rotatingcardcell[] = [];

  override onLoad(): void {
    super.onLoad();
    const { ACTIVITY_RORATINGCARD_QUERY, ACTIVITY_RORATINGCARD_TURN, ACTIVITY_LOCK_STATE_CHANGE, ERROR_CODE } = NET_EVT;
    this.#cells = PLACES.map((place) => this.node_card.find(`node_${place}`)!.getComponent(rotatingcardcell)!);
    for (const [i, cell] of this.#cells.entries()) {
      cell.rested = () => this.#rest();
      const lock = () => requests.use(cell) && Server.ActivityPuzzle.changeLock(this.#record.activity, PLACES[i]);
      this.onPress(cell.btn_lock, lock);
    }
    this.onPress(this.btn_close, this.hide);
    this.onPress(this.btn_start, this.#ask);
    this.onPress(this.btn_exchange, this.#exchange);
    this.btn_skip.onClick(this.#skip, this);
    this.addEvt(ACTIVITY_RORATINGCARD_QUERY, this.#settle);
    // After a reconnect, because an answer may have been lost.
    this.addEvt(UI_EVT.LOAD_ENTER_GAME, this.#query);
    this.addEvt(ACTIVITY_RORATINGCARD_TURN, this.#settle);
    this.addEvt(ERROR_CODE, this.#settle);
    this.addEvt(ACTIVITY_LOCK_STATE_CHANGE, () => sounds.playEffect(AudioConfig.UI_Lock));
  }

  override receive(record: ActivityControlRecord): void {
    this.#record = record;
    this.text_title.text = record.activity_name;
    this.clock_time.show(() =>
      this.#timeLeft > 0 ? commontool.instance.getActivityOverTimeStr(this.#timeLeft) : text(204346),
    );
    const heroes = Object.values(activities.getActivityCaseConfig(record.activity)).map(({ petId }) => petId);
    for (const cell of this.#cells) cell.heroes = heroes;
    this.redraw();
    this.#query();
    this.addEvt(`activity.${record.activity}`, this.#query);
  }

  #query(): void {
    Server.ActivityPuzzle.query(this.#record.activity);
  }

  /** During an animation nothing is redrawn; new values show at its end. */
  override redraw(): void {
    if (!this.btn_skip.active) this.#lay();
  }

  #lay(): void {
    const cards = Object.values(this.#cards);
    this.node_show.active = this.btn_skip.active = false;
    Object.assign(this.node_card, { active: cards.length > 0, scale: 1, angle: 0, opacity: 255 });
    const canLock = this.#locked < PLACES.length - 1;
    for (const [i, { id, lock }] of cards.entries()) {
      this.#cells[i].setShowPetID(this.#heroOf(id));
      this.#cells[i].updateLock(!!lock, !!lock || canLock);
    }
    this.price_ticket.show(this.#cost);
    this.btn_start.active = !this.#isComplete;
    this.btn_exchange.active = this.#isComplete;
  }

  get #timeLeft(): number {
    return commontool.instance.getActivityTime(activities.renewed(this.#record).to_end_time) - ask.serverTime();
  }

  // --- the cards

  /** By their places, from 1. */
  get #cards(): Record<string, CardRecord> {
    return activities.getPuzzleDB();
  }

  #heroOf(card: number): number {
    const rows = Object.values(activities.getActivityCaseConfig(this.#record.activity));
    return rows.find(({ id }) => id === card)?.petId ?? 0;
  }

  get #locked(): number {
    return Object.values(this.#cards).filter(({ lock }) => lock).length;
  }

  get #isComplete(): boolean {
    return new Set(Object.values(this.#cards).map(({ id }) => id)).size === 1;
  }

  /** One ticket, and another one for each card that is held. */
  get #cost(): Cost {
    const ticket = Number(clientdb.instance.getCtrlCfgValueByName('puzzle_ticket_item_id')) || SENIOR_ORDER;
    return { itemId: ticket, need: 1 + this.#locked };
  }

  get #isStill(): boolean {
    return this.#cells.every((cell) => cell.isStopMove);
  }

  // --- a turn

  /** Asks first if a card is the same as a held one: the player may have forgotten to hold it. */
  #ask(): void {
    const cards = Object.values(this.#cards);
    const held = new Set(cards.filter(({ lock }) => lock).map(({ id }) => id));
    if (cards.some(({ id, lock }) => !lock && held.has(id))) {
      const answer = (button: number) => button === 2 && this.valid && this.#spin();
      tips.showConfirm(answer, text(112018), text(204345), text(112020), text(101192));
    } else this.#spin();
  }

  #spin(): void {
    if (this.#timeLeft <= 0) tips.refuse(text(204346));
    else if (
      this.#isStill &&
      canPay([this.#cost]) &&
      // Not before the server has answered a request to hold a card, which raises the price.
      requests.use(...this.#cells) &&
      Server.ActivityPuzzle.spinning(this.#record.activity)
    ) {
      sounds.playEffect(AudioConfig.UI_LunPanChouJiang);
      this.btn_skip.active = true;
      for (const [i, cell] of this.#cells.entries()) if (!cell.isLocked) cell.startTurn(i);
      this.once(this.#settle, PATIENCE);
    }
  }

  /** Tells the cards where to stop: at what the server has dealt, or after a refusal at what they showed before. */
  readonly #settle = (): void => {
    this.unschedule(this.#settle);
    if (this.#isStill) this.#lay();
    else
      for (const [place, { id }] of Object.entries(this.#cards)) this.#cells[+place - 1].setShowPetID(this.#heroOf(id));
  };

  #rest(): void {
    if (!this.#isStill) return;
    this.#lay();
    if (this.#isComplete) this.#celebrate();
  }

  // --- the hero

  /** The six cards whirl into one, and the hero steps out of it. */
  #celebrate(): void {
    this.btn_skip.active = true;
    this.btn_exchange.active = false;
    tween(this.node_card)
      .delay(0.4)
      .to(MELT, { scale: 0.1, angle: 360, opacity: 0 }, { ease: 'quadIn' })
      .call(() => this.#enter())
      .start();
  }

  #enter(): void {
    const hero = clientdb.instance.getData('pet')![this.#heroOf(this.#cards[1].id)];
    this.node_show.active = true;
    this.node_hero.destroyChildren();
    sounds.playEffect(AudioConfig.UI_GetPet);
    burst(this.node_show, 700);
    spinemanager.instance.createSpine(hero.drawCode, (made) => {
      if (!made || !this.valid) return;
      this.node_hero.add(made).setAnimation(0, 'effect01', true);
      made.scale = 0;
      tween(made).to(0.35, { scale: 0.8 }, { ease: 'backOut' }).start();
    });
    this.once(this.#exchange, ENTRANCE);
  }

  #skip(): void {
    if (this.#isStill) this.#exchange();
    else for (const cell of this.#cells) cell.finish();
  }

  /** The hero stays on the screen until the answer brings new cards. */
  readonly #exchange = (): void => {
    stopTweens(this.node_card);
    this.unschedule(this.#exchange);
    this.btn_skip.active = false;
    if (this.#isComplete && Server.ActivityPuzzle.exchange(this.#record.activity)) {
      this.once(this.#settle, PATIENCE);
    } else this.#lay();
  };
}
