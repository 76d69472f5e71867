import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import { nameOf } from '#engine/asset';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { treasuremanager } from '#growth/treasures/treasuremanager';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { drawbutton } from '#shop/draws/drawbutton';
import type { drawbox } from '#shop/summon/drawbox';
import { gems } from '#shop/summon/gempool';
import { gemPool, pools } from '#shop/summon/pools';
import { showChances } from '#ui/goods/showchances';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import { baseview } from '#ui/views/baseview';
import type { c_uitablist } from '#ui/views/c_uitablist';

const treasures = treasuremanager.instance;
const lockedUntil = (level: number) => (playerdata.instance.getLevel() < level ? text(123049, level) : '');

/** The tabs; `lock` says why nothing can be drawn there. */
const TABS = [
  {
    name: 204331,
    about: '每次抽取获得一种宝物的5个碎片',
    drawer: pools.treasure,
    odds: () => ({ normal: setting('draw_treasure_dropid_normal') }),
    lock: () => lockedUntil(setting('open_lv_fabao_draw')),
    box: () => ({ count: playerdata.instance.getDrawDB().treasureCount, size: setting('draw_treasure_box_times') }),
    claim: () => Server.Recruit.drawTreasureReward(),
  },
  {
    name: 204332,
    about: '每次抽取获得1颗宝石，等级随人物等级提升',
    drawer: pools.gems,
    odds: () => ({ normal: gemPool().draw_dropid }),
    lock: () => lockedUntil(setting('open_lv_holy')) || (gems.pool() ? '' : text(107008)),
    box: () => ({ count: playerdata.instance.getDrawDB().itemCount, size: gems.pool()?.draw_box_times }),
    claim: () => Server.Recruit.drawItemsReward(gemPool().activity),
  },
];

/** Draws treasures, and gems as long as their activity runs; draws fill a box. */
export class itemsummonview extends baseview {
  override covers = true;
  tabs_pools!: c_uitablist;
  img_show!: Sprite;
  text_about!: Label;
  box_draws!: drawbox;
  btn_odds!: Button;
  draw_one!: drawbutton;
  draw_ten!: drawbutton;
  #chosen = TABS[0];
  #shown = 0;

  override onLoad(): void {
    super.onLoad();
    this.tabs_pools.setTabTitleList(TABS.map(({ name }) => name));
    this.tabs_pools.setTabClickFunc((index) => this.#choose(index));
    this.onPress(this.box_draws.btn_box, () => this.#claim());
    this.redrawSoon();
    this.onPress(this.btn_odds, () => showChances(SYS_VIEW_ENUM.ITEM_SUMMON, this.#chosen.odds()));
    this.tabs_pools.gotoTab(
      Math.max(
        0,
        TABS.findIndex(({ lock }) => !lock()),
      ),
    );
    this.#parade(this.#things());
  }

  #choose(index: number): void {
    this.#chosen = TABS[index];
    const { about, drawer, lock } = this.#chosen;
    this.text_about.text = about;
    this.draw_one.setData(drawer, lock());
    this.draw_ten.setData(drawer, lock());
    this.redraw();
  }

  override redraw(): void {
    const { count = 0, size } = this.#chosen.box();
    this.box_draws.active = this.btn_odds.active = !!size;
    if (size) this.box_draws.show(count, size);
  }

  #claim(): void {
    const { count = 0, size = 1 } = this.#chosen.box();
    if (count < size) tipsmanager.instance.refuse(text(203434));
    else this.#chosen.claim();
  }

  /** Everything that can be drawn now, in random order. */
  #things(): number[] {
    const ids = treasures.isOpenTreasureRecruit() ? clientdb.instance.rows('treasure').map(({ ID }) => ID) : [];
    const things = [...ids, ...(gems.pool()?.draw_dropid_awardid ?? [])];
    return things
      .map((id) => ({ id, at: Math.random() }))
      .sort((a, b) => a.at - b.at)
      .map(({ id }) => id);
  }

  /** Shows one thing after the other: it comes nearer and disappears. */
  #parade(things: number[]): void {
    const { img_show: shown } = this;
    shown.node.active = things.length > 0;
    if (!things.length) return;
    const icon = uihelper.instance.getIconResByID(things[this.#shown++ % things.length]);
    shown.picture = `portrait/${nameOf(icon)}`;
    Object.assign(shown.node, { scale: 0.2, opacity: 0 });
    tween(shown.node)
      .to(0.8, { scale: 1, opacity: 255 }, { ease: 'quadOut' })
      .delay(2.5)
      .to(0.8, { scale: 0.2, opacity: 0 }, { ease: 'quadIn' })
      .call(() => this.#parade(things))
      .start();
  }
}
