import { blessingCell1, blessingcell1, FLOOR_HEIGHT } from '#activity/blessing/blessingcell1';
import { type blessingcell2, type CardOwner, MOVES } from '#activity/blessing/blessingcell2';
import { type Card, type Floor, floorsOf } from '#activity/blessing/floors';
import { activitymamanager } from '#activity/running/activitymamanager';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { instantiate } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { areTweensRunning, finishTweens, tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, FloorRecord } from '#net/link/protocol';
import type { Reward } from '#ui/choices/optionalitemstip';
import type { Drop } from '#ui/goods/goods';
import { recordOf } from '#ui/icons/recordof';
import { askFrom } from '#ui/nodes/lockbutton';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { clock } from '#ui/rewards/clock';
import { claimTime } from '#ui/rewards/timeleft';
import { uihelper } from '#ui/uihelper';

/** What a turned card gave. */
interface Turned extends Required<Pick<Card, 'index' | 'isChoice'>>, Reward {
  dropData: Drop[];
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    ACTIVITY_BLESSING_QUERY: [FloorRecord];
    ACTIVITY_BLESSING_NEXTFLOOR: [FloorRecord];
    ACTIVITY_BLESSING_FLOP: [Turned];
  }
}
declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/blessingtip': blessingtip;
  }
}

/** Height of the next floor, and the heights at which floors appear and disappear. */
const ABOVE = FLOOR_HEIGHT + 10;
const [SKY, GROUND] = [2 * ABOVE + 200, -ABOVE];
/** Height of the last floor, which has none above it. */
const ALONE = ABOVE / 2;
/** How far the sky sinks from the first floor to the last one. */
const HORIZON = 170;
/** Seconds to wait for an answer. */
const PATIENCE = 6;

const activities = activitymamanager.instance;
const tips = tipsmanager.instance;

/** A tower of blessings: on each floor the player turns cards until the chosen jackpot opens the way up. */
export class blessingtip extends basetip implements CardOwner {
  img_sky!: Sprite;
  node_floors!: Node;
  node_cost!: Node;
  btn_close!: Button;
  btn_help!: Button;
  /** Covers everything during an animation; a tap skips it. */
  btn_skip!: Button;
  img_item!: Sprite;
  text_title!: Label;
  text_num!: Label;
  text_cost!: Label;
  clock_time!: clock;
  #record!: ActivityControlRecord;
  /** The item that cards cost. */
  #item = 0;
  #floors: Floor[] = [];
  #current: blessingcell1 | undefined;
  #next: blessingcell1 | undefined;
  /** Takes back a choice that the servers refuse. */
  #undo: (() => void) | undefined;

  override onLoad(): void {
    super.onLoad();
    const { ACTIVITY_BLESSING_QUERY, ACTIVITY_BLESSING_NEXTFLOOR, ACTIVITY_BLESSING_FLOP } = NET_EVT;
    // The popup fills the screen: a tap beside a card must not close it.
    this.setCanTouchMask(false);
    this.onPress(this.btn_close, this.hide);
    this.btn_skip.onClick(() => finishTweens(MOVES), this);
    this.addEvt(ACTIVITY_BLESSING_QUERY, this.#take);
    this.addEvt(ACTIVITY_BLESSING_NEXTFLOOR, this.#take);
    this.addEvt(ACTIVITY_BLESSING_FLOP, this.#turn);
    this.addEvt(NET_EVT.ACTIVITY_BLESSING_OPTIONAL, () => {
      this.#undo = undefined;
      this.#current?.shuffle();
    });
    this.addEvt(NET_EVT.ERROR_CODE, this.#giveUp);
    // After a reconnect, because an answer may have been lost.
    this.addEvt(UI_EVT.LOAD_ENTER_GAME, this.#query);
  }

  override receive(record: ActivityControlRecord): void {
    this.#record = record;
    this.text_title.text = record.activity_name;
    this.clock_time.show(() => claimTime(activities.renewed(record)));
    const { cost_item_id, help_desc } = activities.getActivityCaseConfig(record.activity);
    const help = { title: record.activity_name, content: help_desc?.value ?? '' };
    this.onPress(this.btn_help, () => tips.showHelpTip(null, help));
    this.node_cost.active = !!cost_item_id;
    if (!cost_item_id) {
      tips.flyMsg(text(204202));
      return;
    }
    this.#item = Number(cost_item_id.value);
    this.img_item.picture = uihelper.instance.getIconResByID(this.#item);
    this.redraw();
    this.#query();
    this.addEvt(`activity.${record.activity}`, this.#query);
  }

  #query(): void {
    Server.Flop.query(this.#record.activity);
  }

  /** What a card costs, and what the player has of it. */
  override redraw(): void {
    const price = this.#current?.floor.costNum;
    const { intToString } = commontool.instance;
    this.text_num.text = intToString(this.#owned) + (price ? `/${intToString(price)}` : '');
    this.text_num.color = price && this.#owned < price ? 0xff3333 : 0xffffff;
    this.text_cost.text = price ? text(400039, price) : '';
  }

  get #owned(): number {
    return recordOf(this.#item)?.getCount() ?? 0;
  }

  override update(): void {
    this.btn_skip.active = areTweensRunning(MOVES);
  }

  // --- the cards

  chooseItem(card: blessingcell2): void {
    const { data } = card;
    tips.showOptionalItemsTip({ canChoiceList: data.canChoiceList ?? [] }, (picked) => {
      if (!card.valid || !Server.Flop.choose(this.#record.activity, picked.objectID, picked.objectNum)) return;
      card.setData({ ...data, ...picked });
      this.#undo = () => card.valid && card.setData(data);
      this.#wait();
    });
  }

  flop(card: blessingcell2): void {
    if (card.isHeld) return;
    if (this.#owned < this.#current!.floor.costNum) {
      tips.refuse(`${clientdb.instance.getBaseVoById('item', this.#item)?.name ?? ''}数量不足`);
      obtainmanager.instance.showObtainTip(this.#item);
      // The popup stays open until the card shows what it gives.
    } else if (askFrom(this.btn_close, () => Server.Flop.flop(this.#record.activity, card.data.index))) {
      card.hold();
      this.#wait();
    }
  }

  nextFloor(): void {
    Server.Flop.next(this.#record.activity);
  }

  #wait(): void {
    this.unschedule(this.#giveUp);
    this.once(this.#giveUp, PATIENCE);
  }

  /** No answer has come: takes back the choice, and puts lifted cards down. */
  readonly #giveUp = (): void => {
    this.#undo?.();
    this.#undo = undefined;
    for (const card of this.#current?.cards ?? []) card.letGo();
  };

  #turn({ dropData, ...turned }: Turned): void {
    const card = this.#current?.cards[turned.index - 1];
    const show = () => tips.showGetRewardTip(dropData);
    if (turned.isChoice) this.#next?.beckon();
    if (card) card.startOrbitAction({ ...card.data, ...turned }, show);
    else show();
  }

  // --- the floors

  #take(stand: FloorRecord): void {
    if (stand.actId !== this.#record.activity || !this.#item) return;
    finishTweens(MOVES);
    this.#floors = floorsOf(activities.getActivityExtraConfig(this.#record.extra), stand);
    const floor = this.#floor(stand.level);
    const from = this.#current?.floor.floor;
    if (!floor) return;
    if (!from) this.#enter(floor);
    else if (from < floor.floor) this.#climb(floor.floor);
    else if (from > floor.floor) this.#descend(floor.floor);
    else this.#current!.setData(floor);
    if (this.#current!.cards.some((card) => card.isJackpot)) this.#next?.beckon();
    this.redraw();
  }

  #floor(number: number): Floor | undefined {
    return this.#floors.find(({ floor }) => floor === number);
  }

  #build(floor: Floor, y: number): blessingcell1 {
    const panel = this.node_floors.add(instantiate(blessingCell1)).setPosition(0, y).getComponent(blessingcell1)!;
    panel.setDelegate(this);
    panel.setData(floor);
    return panel;
  }

  #enter(floor: Floor): void {
    const above = this.#floor(floor.floor + 1);
    this.#current = this.#build(floor, above ? 0 : ALONE);
    this.#next = above && this.#build(above, ABOVE);
    this.img_sky.node.y = this.#horizon(floor);
  }

  #climb(to: number): void {
    const left = this.#current!;
    const reached = this.#next!;
    const number = reached.floor.floor;
    const above = this.#floor(number + 1);
    slide(left, GROUND)
      .call(() => left.node.destroy())
      .start(MOVES);
    slide(reached, above ? 0 : ALONE)
      .call(() => {
        reached.openDoorAni(this.#floor(number)!);
        this.redraw();
        if (number < to) this.#climb(to);
      })
      .start(MOVES);
    this.#current = reached;
    this.#next = above && this.#build(above, SKY);
    if (this.#next) slide(this.#next, ABOVE).start(MOVES);
    this.#moveSky(number);
  }

  /** Skips the floors between: moves first to the floor above `to`, then down to `to`. */
  #descend(to: number): void {
    const left = this.#current!;
    const gone = this.#next;
    const number = left.floor.floor - to > 1 ? to + 1 : to;
    left.closeDoorAni(this.#floor(left.floor.floor)!);
    slide(left, ABOVE, 0.5).start(MOVES);
    if (gone)
      slide(gone, SKY, 0.5)
        .call(() => gone.node.destroy())
        .start(MOVES);
    this.#next = left;
    this.#current = this.#build(this.#floor(number)!, GROUND);
    slide(this.#current, 0, 0.5)
      .call(() => {
        this.redraw();
        if (number > to) this.#descend(to);
      })
      .start(MOVES);
    this.#moveSky(number);
  }

  #moveSky(number: number): void {
    tween(this.img_sky.node)
      .to(1, { y: this.#horizon(this.#floor(number)!) }, { ease: 'quadInOut' })
      .start(MOVES);
  }

  #horizon(floor: Floor): number {
    return HORIZON * (0.5 - this.#floors.indexOf(floor) / Math.max(1, this.#floors.length - 1));
  }
}

/** Moves a floor; it fades where floors appear and disappear. */
function slide({ node }: blessingcell1, y: number, after = 0) {
  const isThere = y > GROUND && y < SKY;
  if (isThere && (node.y === GROUND || node.y === SKY)) node.opacity = 0;
  return tween(node)
    .delay(after)
    .to(0.5, { y, opacity: isThere ? 255 : 0 }, { ease: 'quadInOut' });
}
