import { DESIGN, engine } from '#engine/engine';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, part } from '#engine/prefab';
import type { Button } from '#engine/touch/button';
import { betterMark } from '#equipment/gear/bettermark';
import { equipdata } from '#equipment/gear/equipdata';
import { isUpgrade } from '#equipment/gear/upgrade';
import { TABS, type Thing, touchThing } from '#growth/bag/things';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import type { c_uitablist } from '#ui/views/c_uitablist';
import { scenemanager } from '#ui/views/scenemanager';

const { ALTAR } = SYS_VIEW_ENUM;

/** Heights of the main scene's upper and lower bar. */
const BARS = [96, 136] as const;
/** Height of the paper before the player scrolls, and its share of the extra height of taller screens. */
const PAPER = 438;
const SHARE = 0.4;
/** Distance from the paper's edge to the first row. */
const MARGIN = 24;
/** Width of the shadow around the paper. */
const SHADOW = 15;
/** How far the tabs reach above the paper. */
const HEAD = 66;
const ROW = 112;
const COLUMNS = 5;

/** One cell of the bag. */
class bagcell extends basecomponent {
  icon_thing!: c_icon;
  node_better!: Node;

  setData(thing: Thing): void {
    const { playerLevel } = systemmanager.instance;
    this.node_better.active = thing instanceof equipdata && thing.playerLvNeed <= playerLevel && isUpgrade(thing);
    this.icon_thing.setItem(thing);
    this.icon_thing.setCount('ID' in thing ? thing.getCount() : null);
    this.icon_thing.enableIconClick(() => touchThing(thing));
  }
}

const bagCell = () =>
  node('bagcell', { size: [134, ROW], with: part(bagcell) }, itemIcon('icon_thing'), betterMark('node_better'));

/** All that the player carries, on paper that he can scroll up over the hero. Belongs to the node of the list. */
export class bag extends basecomponent {
  tabs_bag!: c_uitablist;
  btn_remove!: Button;
  node_stage!: Node;
  /** Stands where the paper's upper edge is before the player scrolls. */
  node_foot!: Node;
  img_paper!: Sprite;
  node_head!: Node;
  img_band!: Sprite;

  override onLoad(): void {
    super.onLoad();
    Object.assign(this.#list, { cell: bagCell, columns: COLUMNS });
    this.tabs_bag.setTabTitleList(TABS.map(([title]) => title));
    this.tabs_bag.setTabClickFunc(this.#turn.bind(this));
    this.tabs_bag.gotoTab(0);
    this.onPress(this.btn_remove, () => scenemanager.instance.changeViewBySysID(ALTAR));
    this.node.on('scrolling', this.#placeHead, this);
    this.fitScreen(this.#fit);
  }

  override redraw(): void {
    this.btn_remove.active = systemmanager.instance.isOpenSys(ALTAR);
    const things = TABS[this.tabs_bag.getCurTabIdx()][1]();
    this.#list.show(things, bagcell, (cell, thing) => cell.setData(thing));
    // High enough that its lower edge never comes into view.
    this.img_paper.node.height = Math.ceil(things.length / COLUMNS) * ROW + 2 * engine.visible.height;
  }

  toTop(): void {
    this.#list.scrollToTop(0.3);
  }

  get #list(): pxlistview {
    return this.node.getComponent(pxlistview)!;
  }

  /** The list lies between the main scene's bars, the stage in the middle of the screen. */
  #fit(): void {
    const { free } = engine;
    const [top, bottom] = [free.top - BARS[0], free.bottom + BARS[1]];
    const foot = free.bottom + PAPER + SHARE * Math.max(0, free.height - DESIGN.height);
    const edge = top - foot;
    Object.assign(this.#list, { before: edge + MARGIN, after: MARGIN });
    this.node.height = top - bottom;
    this.node.y = (top + bottom) / 2;
    this.#list.fit();
    this.node_stage.y = -this.node.y;
    this.node_foot.y = foot;
    this.img_paper.node.y = SHADOW - edge;
    this.#placeHead();
  }

  /** After a change of tabs the list begins with its first row. */
  #turn(): void {
    this.redraw();
    const { y } = this.#list.offset;
    this.#list.scrollToOffset({ y: Math.min(y, this.#list.before - MARGIN - HEAD) });
  }

  /** The tabs move with the paper's upper edge, but not above the top of the list. */
  #placeHead(): void {
    const highest = this.node.height / 2 - HEAD;
    const edge = this.node.height / 2 - this.#list.before + MARGIN + this.#list.offset.y;
    this.node_head.y = Math.min(edge, highest);
    this.img_band.active = edge > highest - 1;
  }
}
