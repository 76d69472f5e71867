import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import type { drawbutton } from '#shop/draws/drawbutton';
import { showCards } from '#shop/summon/cardrow';
import type { drawbox } from '#shop/summon/drawbox';
import { oddsOf, pools } from '#shop/summon/pools';
import { showChances } from '#ui/goods/showchances';
import type { herogate } from '#ui/growth/herogate';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import { baseview } from '#ui/views/baseview';
import type { c_uitablist } from '#ui/views/c_uitablist';

/** The tabs, and the hero who stands for each. */
const POOLS = [
  { pool: 'junior', name: '初级招募', hero: 'role_102_2' },
  { pool: 'medium', name: '高级招募', hero: 'role_109' },
  { pool: 'friend', name: '友情招募', hero: 'role_107' },
] as const;
const MEDIUM = 1;

/** Summons heroes from three pools; each draw counts for a box. */
export class summonview extends baseview {
  override covers = true;
  tabs_pools!: c_uitablist;
  gate_heroes!: herogate;
  node_special!: Node;
  text_special!: Label;
  text_time!: Label;
  box_score!: drawbox;
  btn_odds!: Button;
  draw_one!: drawbutton;
  draw_ten!: drawbutton;
  #chosen = -1;

  override onLoad(): void {
    super.onLoad();
    this.tabs_pools.setTabTitleList(POOLS.map(({ name }) => name));
    this.tabs_pools.setTabClickFunc((index) => this.#choose(index));
    this.onPress(this.box_score.btn_box, () => tipsmanager.instance.showTip('prefab/tips/callrewardtips'));
    uihelper.instance.addRedPoint(this.draw_one.node, { x: 140, y: 44 });
    this.schedule(() => this.redraw(), 1);
    this.redrawSoon();
    this.tabs_pools.gotoTab(MEDIUM);
  }

  #choose(index: number): void {
    const { pool, hero } = POOLS[index];
    this.gate_heroes.show(hero, index > this.#chosen ? 1 : -1);
    this.#chosen = index;
    this.draw_one.setData(pools[pool]);
    this.draw_ten.setData(pools[pool]);
    const odds = oddsOf(pool);
    this.onPress(this.btn_odds, () => showChances(SYS_VIEW_ENUM.SUMMON, odds));
    this.text_special.text = `每${odds.every}次招募必得其一`;
    const { item, itemNum } = clientdb.instance.getData('reward')![odds.special!];
    showCards(this.node_special, item, itemNum);
    this.redraw();
  }

  override redraw(): void {
    const player = playerdata.instance;
    const isFree = POOLS.map(({ pool }) => pool !== 'friend' && player.isFreeDraw(pool));
    for (const [i, free] of isFree.entries()) this.tabs_pools.redPointActive(i, free && i !== this.#chosen);
    this.draw_one.node.store.redPoint!.active = isFree[this.#chosen];
    const { pool } = POOLS[this.#chosen];
    const left = pool === 'friend' ? 0 : player.getFreeDrawTime(pool);
    this.text_time.text = left ? text(112028, ...commontool.instance.formatclock(left, 3)!.split(':')) : '';
    this.draw_one.redraw();
    this.box_score.show(player.getDrawDB().score ?? 0, setting('draw_reward_cost_score'));
  }
}
