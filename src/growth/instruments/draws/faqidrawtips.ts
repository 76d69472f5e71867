import { ask } from '#data/ask';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Toggle } from '#engine/touch/toggle';
import { costsOf, draw, isFree, lockOf, pools, priceOf, TIMES } from '#growth/instruments/draws/draw';
import { poolPage, poolpage } from '#growth/instruments/draws/poolpage';
import { faqimanager } from '#growth/instruments/faqimanager';
import type { Pool } from '#growth/instruments/pool';
import { colour } from '#ui/blocks';
import { sendIfAgreed } from '#ui/growth/spend';
import type { pricetag } from '#ui/icons/pricetag';
import { pxpageview } from '#ui/lists/pxpageview';
import { askFrom } from '#ui/nodes/lockbutton';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { baseview } from '#ui/views/baseview';
import type { c_uitablist } from '#ui/views/c_uitablist';

const instruments = faqimanager.instance;

/** Storage key of the setting that skips the animation of results; each role has its own. */
export const SKIPS = 'skipFaQiDrawAni';

/** Where magic instruments are drawn: a page for the card pool, and one for each activity's. */
export class faqidrawtips extends baseview {
  tabs_pools!: c_uitablist;
  node_pages!: Node;
  node_chest!: Node;
  node_buttons!: Node;
  price_1!: pricetag;
  price_10!: pricetag;
  price_30!: pricetag;
  txt_freeTime!: Label;
  txt_lock!: Label;
  check_skip!: Toggle;
  override covers = true;
  #pools: Pool[] = [];
  /** Index of the pool whose prices show; its page may still be scrolling into view. */
  #chosen = 0;

  override onLoad(): void {
    super.onLoad();
    new lateeffect(this.node_chest, 'ui_summon').show(true);
    this.#openPools();
    for (const times of TIMES) this.onPress(this.#button(times), () => this.#draw(times));
    this.check_skip.onClick(
      () => localstoragemanager.instance.setItem(SKIPS, this.check_skip.checked ? '1' : '0'),
      this,
    );
    this.redrawSoon();
    this.schedule(() => this.#tick(), 1);
  }

  override redraw(): void {
    // When an activity ends, the page of its pool stays.
    const now = pools();
    this.#pools = this.#pools.map((old) => now.find(({ activity }) => activity === old.activity) ?? old);
    for (const [i, pool] of this.#pools.entries()) this.#page.getItemByIdx(i)!.getComponent(poolpage)!.setData(pool);
    this.#showPrices();
  }

  // --- pages

  get #page(): pxpageview {
    return this.node_pages.getComponent(pxpageview)!;
  }
  get #pool(): Pool {
    return this.#pools[this.#chosen];
  }

  #openPools(): void {
    this.#pools = pools();
    for (const pool of this.#pools) {
      const page = instantiate(poolPage);
      page.getComponent(poolpage)!.setData(pool);
      this.#page.addItem(page);
    }
    this.#page.reload().onTouch(({ name, pageIdx }) => {
      if (name === 'pageChange') this.tabs_pools.gotoTab(pageIdx - 1);
    });
    this.tabs_pools.active = this.#pools.length > 1;
    this.tabs_pools.setTabTitleList(this.#pools.map(({ name }) => name));
    this.tabs_pools.setTabClickFunc((index) => {
      this.#page.gotoPage(index, true);
      this.#chosen = index;
      this.#showPrices();
    });
    this.tabs_pools.gotoTab(0);
  }

  // --- draws

  #button(times: number): Node {
    return this.node_buttons.find(`btn_${times}`)!;
  }

  #showPrices(): void {
    const pool = this.#pool;
    const lock = lockOf(pool);
    this.txt_lock.text = lock;
    for (const times of TIMES) {
      const price = lock ? undefined : priceOf(pool, times);
      this.#button(times).active = !!price;
      if (price) this[`price_${times}`].show(price);
    }
    this.#tick();
  }

  #draw(times: number): void {
    instruments.isAuto = false;
    const buttons = TIMES.map((one) => this.#button(one));
    const pool = this.#pool;
    askFrom(buttons, () => sendIfAgreed(buttons, costsOf(pool, times), () => draw(pool, times)));
  }

  /** Also reads `check_skip` again, because the player can change that setting in the popup with the results. */
  #tick(): void {
    this.check_skip.checked = localstoragemanager.instance.getItem(SKIPS) === '1';
    const free = isFree(this.#pool);
    const left = instruments.nextFreeTime - ask.serverTime();
    const clock = () => `${commontool.instance.formatclock(left, 3)}${text(410214)}`;
    this.txt_freeTime.text = this.#pool.freeTime ? (free ? text(410213) : clock()) : '';
    this.txt_freeTime.color = free ? colour.gain : colour.straw;
  }
}
