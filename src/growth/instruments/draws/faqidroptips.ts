import { ask } from '#data/ask';
import { requests } from '#data/requests';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { Toggle } from '#engine/touch/toggle';
import { draw, isCardPool } from '#growth/instruments/draws/draw';
import { SKIPS } from '#growth/instruments/draws/faqidrawtips';
import { feasttip } from '#growth/instruments/draws/feasttip';
import type { poollevel } from '#growth/instruments/draws/poollevel';
import { faqimanager } from '#growth/instruments/faqimanager';
import type { Pool } from '#growth/instruments/pool';
import type { relicsheet } from '#growth/instruments/relicsheet';
import { caption } from '#ui/blocks';
import type { Drop } from '#ui/goods/goods';
import { lacking } from '#ui/growth/spend';
import type { pricetag } from '#ui/icons/pricetag';
import { askFrom } from '#ui/nodes/lockbutton';
import { AudioConfig } from '#ui/sound/audioconfig';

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

/** Seconds for which the results stay before the next automatic draw. */
const LOOK = 1;

/** The results of a draw; automatic draws continue from here. */
export class faqidroptips extends feasttip {
  sheet_one!: relicsheet;
  node_told!: Node;
  txt_about!: Label;
  txt_turned!: Label;
  level_pool!: poollevel;
  btn_close!: Button;
  btn_again!: Button;
  price_again!: pricetag;
  check_auto!: Toggle;
  /** Each role has its own setting. */
  protected override readonly skips = `${ask.roleID()}_${SKIPS}`;
  protected override readonly legend = AudioConfig.CALL_SUC_HIGH_SOUND;
  #results!: Results;

  override onLoad(): void {
    super.onLoad();
    this.check_auto.checked = instruments.isAuto;
    this.check_auto.onClick(() => this.#runOn(this.check_auto.checked), this);
    this.onPress(this.btn_close, this.leave);
    this.onPress(this.btn_again, this.#again);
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
    if (!this.sheet_one.active) this.lay(dropData);
    this.node_told.active = false;
    this.open('ui_summon');
  }

  /** What the next draw costs. */
  override redraw(): void {
    if (this.#results.price) this.price_again.show(this.#results.price);
  }

  protected override shownAll(): void {
    this.node_told.active = true;
    if (instruments.isAuto && this.#results.times > 1) this.once(this.#again, LOOK);
  }

  /** Stops automatic draws, even if the next one was already requested. */
  protected override leave(): void {
    instruments.isAuto = false;
    super.leave();
  }

  /** Shows a single instrument with all its details; false if it isn't an instrument. */
  #showOne({ objectID, objectCount, originalId }: Drop): boolean {
    const instrument = instruments.getFaqiData(originalId ?? objectID);
    if (!instrument.getBase()) return false;
    this.sheet_one.show(instrument);
    this.txt_about.text = instrument.desc;
    const turned = clientdb.instance.getBaseDataByID(objectID).baseData?.name ?? '';
    this.txt_turned.text = originalId ? `${text(433033)}${turned} X${objectCount}` : '';
    this.put(this.sheet_one.node, instrument.quality);
    return true;
  }

  // --- the next draw

  #runOn(isAuto: boolean): void {
    instruments.isAuto = this.check_auto.checked = isAuto;
    this.unschedule(this.#again);
    if (isAuto && this.isShown) this.once(this.#again, LOOK);
  }

  /** Draws again from the same pool and pays with the same item. */
  readonly #again = (): void => {
    const { pool, times, price } = this.#results;
    const { result, asked } = requests.askedBy(() => askFrom(this.btn_again, () => draw(pool, times, price)));
    if (result) this.drawnAgain();
    else this.#runOn(false);
    // If a request is refused or lost, there will be no results to continue from.
    for (const one of asked) one.whenOver((ending) => ending !== 'answered' && this.valid && this.#runOn(false));
  };
}
