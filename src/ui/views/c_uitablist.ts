import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { engine } from '#engine/engine';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { fieldTypes } from '#engine/prefab';
import { Label } from '#engine/text/label';
import type { ScrollView } from '#engine/touch/scrollview';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { uihelper } from '#ui/uihelper';
import { baseview } from '#ui/views/baseview';

interface Tab {
  node: Node;
  isGray: boolean;
  /** Why a grey tab can't be chosen; if it is empty, the tab can be chosen. */
  msg: string;
}

/** The tabs above pages. */
export class c_uitablist extends baseview {
  /**
   * Templates of a tab; the first one is also used instead of one that is missing. Each needs "node_nor" and "node_sel"
   * with a "text"; "Img_lock" is optional.
   */
  cells: readonly (() => Node)[] = [];
  lv_tabs!: ScrollView;
  #tabs: Tab[] = [];
  /** Tabs in use. */
  #count = 0;
  #current = -1;
  #levels: readonly (number | undefined)[] = [];
  #maxSize: { width: number; height: number } | undefined;
  #clicked: ((index: number) => void) | undefined;

  /** `titles`: texts or their ids. `template`: index in `cells`. `levels`: the player's level that opens each page. */
  setTabTitleList(
    titles: readonly (string | number)[],
    template = 0,
    levels: readonly (number | undefined)[] = [],
  ): void {
    this.#levels = levels;
    this.#count = titles.length;
    // Reuses the other tabs, because the player may be touching one.
    for (const { node } of this.#tabs.slice(titles.length)) node.active = false;
    titles.forEach((title, index) => {
      this.#tabs[index] ??= this.#make(index, template);
      const { node } = this.#tabs[index];
      const caption = text(title);
      for (const look of LOOKS) node.find(`${look}/text`)!.getComponent(Label)!.text = caption;
      this.setBtnTabShowGray(index, false);
      node.active = true;
    });
    this.redraw();
    this.#resize();
  }

  /** Updates the locks, because the player may have reached a new level. */
  override redraw(): void {
    this.#tabs.forEach(({ node }, index) => {
      const lock = node.find('Img_lock');
      if (lock) lock.active = this.#isLocked(index);
    });
  }

  setTabClickFunc(clicked: (index: number) => void): void {
    this.#clicked = clicked;
  }

  /** Does the same as a touch on the tab. `force`: calls the screen even if the tab is already chosen. */
  gotoTab(index: number, force = false): void {
    const tab = this.#tab(index);
    if (!tab) return;
    if (tab.isGray && tab.msg) tipsmanager.instance.flyMsg(tab.msg);
    else if (this.#isLocked(index) && (force || index !== this.#current)) {
      tipsmanager.instance.flyMsg(commontool.instance.format('{0}级开启', [this.#levels[index]]));
    } else if (force || index !== this.#current) {
      this.markTab(index);
      this.#reveal(tab.node);
      this.#clicked?.(index);
    }
  }

  /** Shows a tab as chosen without calling the screen; -1: none. */
  markTab(index: number): void {
    this.#current = index;
    this.#tabs.forEach(({ node }, i) => {
      node.find('node_nor')!.active = i !== index;
      node.find('node_sel')!.active = i === index;
    });
  }

  /** -1 before the first choice. */
  getCurTabIdx(): number {
    return this.#current;
  }

  getTabButton(index: number): Node | undefined {
    return this.#tab(index)?.node;
  }

  redPointActive(index: number, shown: boolean): void {
    const point = this.#tab(index)?.node.store.redPoint;
    if (point) point.active = shown;
  }

  setBtnTabShowGray(index: number, isGray: boolean, msg = ''): void {
    const tab = this.#tab(index);
    if (!tab) return;
    Object.assign(tab, { isGray, msg });
    for (const look of LOOKS) tab.node.find(look)!.getComponent(Sprite)!.grey = isGray;
  }

  getBtnTabIsGray(index: number): boolean {
    return this.#tab(index)?.isGray ?? false;
  }

  /** Sets the largest size. If the tabs don't fit, they can be scrolled. */
  setMaxWidthSize({ width, height }: { width: number; height: number }): void {
    this.#maxSize = { width, height };
    this.#resize();
  }

  getMaxSize(): { width: number; height: number } {
    return this.#maxSize ?? { width: engine.visible.width, height: this.lv_tabs.node.height };
  }

  clearCell(): void {
    for (const { node } of this.#tabs) node.destroy();
    this.#tabs = [];
    this.#count = 0;
    this.#current = -1;
  }

  #tab(index: number): Tab | undefined {
    return index < this.#count ? this.#tabs[index] : undefined;
  }

  #isLocked(index: number): boolean {
    return (this.#levels[index] ?? 0) > systemmanager.instance.playerLevel;
  }

  #make(index: number, template: number): Tab {
    const node = this.lv_tabs.content.add((this.cells[template] ?? this.cells[0])());
    uihelper.instance.addRedPoint(node, { x: node.width / 2 - 15, y: node.height / 2 - 15 });
    this.onPress(node, () => this.gotoTab(index));
    return { node, isGray: false, msg: '' };
  }

  #resize(): void {
    const { content, node } = this.lv_tabs;
    content.getComponent(Layout)!.apply();
    this.node.width = node.width = Math.min(content.width, this.getMaxSize().width);
  }

  #reveal(tab: Node): void {
    const left = tab.x - tab.width / 2;
    const { x } = this.lv_tabs.offset;
    const room = this.lv_tabs.node.width;
    if (left < x || left + tab.width > x + room) this.lv_tabs.scrollToOffset({ x: left + (tab.width - room) / 2 });
  }
}

const LOOKS = ['node_nor', 'node_sel'] as const;

fieldTypes.tabs = c_uitablist;
