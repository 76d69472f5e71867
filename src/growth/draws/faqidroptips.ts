import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import type { Toggle } from '#engine/touch/toggle';
import { draw, isCardPool } from '#growth/draws/draw';
import { dropCell, dropcell } from '#growth/draws/dropcell';
import { SKIPS } from '#growth/draws/faqidrawtips';
import type { poollevel } from '#growth/draws/poollevel';
import { faqimanager } from '#growth/instruments/faqimanager';
import type { Pool } from '#growth/instruments/pool';
import type { relicsheet } from '#growth/instruments/relicsheet';
import { caption } from '#ui/blocks';
import type { Drop } from '#ui/goods/goods';
import { lacking } from '#ui/growth/spend';
import type { pricetag } from '#ui/icons/pricetag';
import { lockButton } from '#ui/nodes/lockbutton';
import { basetip } from '#ui/popups/basetip';
import type { spinebase } from '#ui/skeletons/spinebase';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/faqi/faqidroptips': faqidroptips;
  }
}

interface Results {
  dropData: readonly Drop[];
  times: number;
  /** Where they were drawn, and what was paid with. */
  pool: Pool;
  price: Cost | undefined;
  hideCallFun?: () => void;
}

const instruments = faqimanager.instance;
const device = localstoragemanager.instance;

/** Seconds until the chest is open, from one thing to the next, and of each one's leap. */
const OPENING = 0.5;
const STEP = 0.1;
const LEAP = 0.32;
/** Seconds in which results are looked at before the next draw of an automatic run. */
const LOOK = 1;

/** Ten things above the chest; the rarest gets the second place. */
const TEN = [
  [-222, 352],
  [0, 376],
  [222, 352],
  [-264, 158],
  [-90, 172],
  [90, 172],
  [264, 158],
  [-196, -20],
  [0, -8],
  [196, -20],
] as const;
const RAREST = 1;

/** Thirty stand closer, in five columns. */
const thirty = (i: number) => [138 * ((i % 5) - 2), 434 - 120 * Math.floor(i / 5)] as const;
const CLOSER = 0.8;

/** What a draw gave leaps out of the chest; a tap brings all of it at once. */
export class faqidroptips extends basetip {
  node_chest!: Node;
  node_drops!: Node;
  node_foot!: Node;
  sheet_one!: relicsheet;
  node_told!: Node;
  txt_about!: Label;
  txt_turned!: Label;
  level_pool!: poollevel;
  btn_close!: Button;
  btn_again!: Button;
  price_again!: pricetag;
  check_auto!: Toggle;
  check_skip!: Toggle;
  #results!: Results;
  #chest: spinebase | undefined;
  /** Each thing, and its place and size once it is out. */
  readonly #things: [thing: Node, rest: { x: number; y: number; scale: number }][] = [];
  #isShown = false;

  override onLoad(): void {
    super.onLoad();
    this.setAnimEnabled(false);
    this.check_auto.checked = instruments.isAuto;
    this.check_auto.onClick(() => this.#runOn(this.check_auto.checked), this);
    this.check_skip.checked = device.getItem(SKIPS) === '1';
    this.check_skip.onClick(() => device.setItem(SKIPS, this.check_skip.checked ? '1' : '0'), this);
    this.onPress(this.btn_close, this.hide);
    this.onPress(this.btn_again, this.#again);
    const { TOPUP_QUERY_TOPUP, ITEM_UPDATE_DATA } = NET_EVT;
    for (const news of [TOPUP_QUERY_TOPUP, ITEM_UPDATE_DATA, UI_EVT.PLAYER_UPDATE_MSG]) {
      this.addEvt(news, this.redrawSoon);
    }
  }

  override receive(results: Results): void {
    const { dropData, times, pool, price, hideCallFun } = results;
    this.#results = results;
    if (hideCallFun) this.setHideCallFunc(hideCallFun);
    const isOne = times === 1;
    this.level_pool.active = !isOne && isCardPool(pool);
    this.btn_again.active = this.check_auto.active = !isOne;
    this.btn_close.node.x = isOne ? 0 : -170;
    caption(this.btn_again, `${times}抽`);
    this.level_pool.show();
    this.redraw();
    if (price && lacking([price]) !== undefined) this.#runOn(false);
    this.sheet_one.active = isOne && this.#showOne(dropData[0]);
    if (!this.sheet_one.active) this.#showMany(dropData);
    this.#open();
  }

  /** What the next draw costs. */
  override redraw(): void {
    if (this.#results.price) this.price_again.show(this.#results.price);
  }

  override onTouchMask(): void {
    this.#showAll();
  }

  // --- what came

  /** One instrument shows in full. */
  #showOne({ objectID, objectCount, originalId }: Drop): boolean {
    const instrument = instruments.getFaqiData(originalId ?? objectID);
    if (!instrument.getBase()) return false;
    this.sheet_one.show(instrument);
    this.txt_about.text = instrument.desc;
    const turned = clientdb.instance.getBaseDataByID(objectID).baseData?.name ?? '';
    this.txt_turned.text = originalId ? `${text(433033)}${turned} X${objectCount}` : '';
    this.#put(this.sheet_one.node, 1);
    return true;
  }

  #showMany(drops: readonly Drop[]): void {
    const cells = drops.map((drop) => {
      const cell = this.node_drops.add(instantiate(dropCell)).getComponent(dropcell)!;
      cell.setData(drop);
      return cell;
    });
    const isMany = cells.length > TEN.length;
    if (isMany) this.node_chest.setPosition(0, -330).scale = 0.6;
    else if (cells.length > 1) {
      const best = cells.reduce((a, b) => (b.quality > a.quality ? b : a));
      const at = cells.indexOf(best);
      [cells[at], cells[RAREST]] = [cells[RAREST], cells[at]];
    }
    cells.forEach((cell, i) => {
      const [x, y] = isMany ? thirty(i) : TEN[cells.length > 1 ? i : RAREST];
      cell.node.setPosition(x, y);
      this.#put(cell.node, isMany ? CLOSER : cell.scale);
    });
  }

  /** Hidden until it leaps. */
  #put(thing: Node, scale: number): void {
    this.#things.push([thing, { x: thing.x, y: thing.y, scale }]);
    thing.opacity = 0;
  }

  // --- the feast

  #open(): void {
    this.node_foot.active = this.node_told.active = false;
    audiomanager.instance.playEffect(AudioConfig.UI_LunPanChouJiang);
    spinemanager.instance.createSpine('ui_summon', (made) => {
      if (!made || !this.valid) return;
      this.#chest = this.node_chest.add(made);
      made.setAnimation(0, this.#isShown ? 'wait2' : 'click01', this.#isShown);
    });
    if (this.check_skip.checked) {
      this.#showAll();
      return;
    }
    const { x, y } = this.node_chest;
    for (const [i, [thing, rest]] of this.#things.entries()) {
      thing.setPosition(x, y + 90).scale = 0.1;
      tween(thing)
        .delay(OPENING + STEP * i)
        .call(() => (thing.opacity = 255))
        .to(LEAP, rest, { ease: 'backOut' })
        .start();
    }
    this.once(this.#showAll, OPENING + STEP * this.#things.length + LEAP);
  }

  /** Everything is out. */
  readonly #showAll = (): void => {
    if (this.#isShown) return;
    this.#isShown = true;
    this.unschedule(this.#showAll);
    for (const [thing, rest] of this.#things) {
      stopTweens(thing);
      Object.assign(thing, rest, { opacity: 255 });
    }
    this.#chest?.setAnimation(0, 'wait2', true);
    this.node_foot.active = this.node_told.active = true;
    audiomanager.instance.playEffect(AudioConfig.UI_10lians);
    if (instruments.isAuto && this.#results.times > 1) this.once(this.#again, LOOK);
  };

  // --- the next draw

  #runOn(isAuto: boolean): void {
    instruments.isAuto = this.check_auto.checked = isAuto;
    this.unschedule(this.#again);
    if (isAuto && this.#isShown) this.once(this.#again, LOOK);
  }

  /** From the same pool, for the same thing; its results take the place of these. */
  readonly #again = (): void => {
    const { pool, times, price } = this.#results;
    if (!draw(pool, times, price)) {
      this.#runOn(false);
      return;
    }
    lockButton(this.btn_again, [NET_EVT.FQ_DRAW]);
    this.addEvt(NET_EVT.FQ_DRAW, () => {
      this.setHideCallFunc(() => {});
      this.hide();
    });
  };
}
