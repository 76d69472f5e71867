import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import type { drawbutton } from '#shop/draws/drawbutton';
import { control, pools } from '#shop/summon/pools';
import { c_icon } from '#ui/icons/c_icon';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import type { basetopview } from '#ui/views/basetopview';
import { baseview } from '#ui/views/baseview';
import type { c_uitablist } from '#ui/views/c_uitablist';

/** The tabs, and the hero who stands for each. */
const POOLS = [
  { pool: 'junior', name: '初级招募', hero: 'role_102_2' },
  { pool: 'medium', name: '高级招募', hero: 'role_109' },
  { pool: 'friend', name: '友情招募', hero: 'role_107' },
] as const;
/** Beyond the gate's edge. */
const ASIDE = 460;
const MEDIUM = 1;

/** Calls heroes from three pools; each draw counts for a box. */
export class summonview extends baseview {
  override covers = true;
  top_bar!: basetopview;
  tabs_pools!: c_uitablist;
  node_pet!: Node;
  node_special!: Node;
  text_special!: Label;
  text_time!: Label;
  text_bar!: Label;
  text_boxnum!: Label;
  bar_score!: ProgressBar;
  btn_box!: Button;
  draw_one!: drawbutton;
  draw_ten!: drawbutton;
  #chosen = -1;

  override onLoad(): void {
    super.onLoad();
    this.top_bar.setHelpCfg(SYS_VIEW_ENUM.SUMMON);
    this.tabs_pools.setTabTitleList(POOLS.map(({ name }) => name));
    this.tabs_pools.setTabClickFunc((index) => this.#choose(index));
    this.onPress(this.btn_box, () => tipsmanager.instance.showTip('prefab/tips/callrewardtips'));
    uihelper.instance.addRedPoint(this.btn_box.node, { x: 44, y: 36 });
    uihelper.instance.addRedPoint(this.draw_one.node, { x: 140, y: 44 });
    for (const [i, { hero }] of POOLS.entries()) new lateeffect(this.node_pet.children[i], hero).show(true);
    this.schedule(() => this.redraw(), 1);
    const { RECRUIT_DRAW_JUNIOR, RECRUIT_DRAW_MEDIUM, RECRUIT_DRAW_FRIEND, RECRUIT_DRAW_REWARD } = NET_EVT;
    for (const news of [RECRUIT_DRAW_JUNIOR, RECRUIT_DRAW_MEDIUM, RECRUIT_DRAW_FRIEND, RECRUIT_DRAW_REWARD]) {
      this.addEvt(news, this.redrawSoon);
    }
    this.tabs_pools.gotoTab(MEDIUM);
  }

  #choose(index: number): void {
    const { pool } = POOLS[index];
    this.#walk(index);
    this.#chosen = index;
    this.draw_one.setData(pools[pool]);
    this.draw_ten.setData(pools[pool]);
    this.text_special.text = `每${control(`draw_${pool}_disturb_time`)}次招募必得其一`;
    const row = clientdb.instance.getData('reward')![control(`draw_${pool}_dropid_disturb`)];
    for (const [i, icon] of this.node_special.children.entries()) {
      icon.getComponent(c_icon)!.setItemId(row.item[i]);
      icon.getComponent(c_icon)!.setCount(row.itemNum[i]);
    }
    this.redraw();
  }

  /** The pool's hero comes from the side of its tab, the last one leaves on the other. */
  #walk(index: number): void {
    const side = index > this.#chosen ? ASIDE : -ASIDE;
    for (const [i, hero] of this.node_pet.children.entries()) {
      stopTweens(hero);
      if (this.#chosen < 0) hero.x = i === index ? 0 : ASIDE;
      else if (i === index) {
        hero.x = side;
        tween(hero).to(0.5, { x: 0 }, { ease: 'quadOut' }).start();
      } else if (i === this.#chosen) tween(hero).to(0.5, { x: -side }, { ease: 'quadOut' }).start();
      else hero.x = side;
    }
  }

  override redraw(): void {
    const player = playerdata.instance;
    for (const [i, { pool }] of POOLS.entries()) {
      const isFree = pool !== 'friend' && player.isFreeDraw(pool);
      this.tabs_pools.redPointActive(i, isFree && i !== this.#chosen);
      if (i === this.#chosen) this.draw_one.node.store.redPoint!.active = isFree;
    }
    const { pool } = POOLS[this.#chosen];
    const left = pool === 'friend' ? 0 : player.getFreeDrawTime(pool);
    this.text_time.text = left ? text(112028, ...commontool.instance.formatclock(left, 3)!.split(':')) : '';
    this.draw_one.redraw();
    this.#showScore();
  }

  #showScore(): void {
    const { score = 0 } = playerdata.instance.getDrawDB();
    const price = control('draw_reward_cost_score');
    const boxes = Math.floor(score / price);
    this.text_bar.text = `${score}/${price}`;
    this.bar_score.progress = Math.min(1, score / price);
    this.text_boxnum.text = boxes ? `x${boxes}` : '';
    this.btn_box.node.store.redPoint!.active = boxes > 0;
  }
}
