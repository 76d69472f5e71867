import { text } from '#data/text';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { instantiate, nested, node, part, sprite } from '#engine/prefab';
import { AssetType } from '#startup/resmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { basepagecontent } from '#ui/views/basepagecontent';
import type { basetopview } from '#ui/views/basetopview';
import { baseview } from '#ui/views/baseview';
import type { c_uitablist } from '#ui/views/c_uitablist';
import tablist from '#ui/views/c_uitablist.prefab';
import { topBar } from '#ui/views/topbar';

/**
 * A view whose tabs are systems with their own prefabs: `part(tabview, { sysID: SYS_VIEW_ENUM.PET_TRAIN_VIEW })`. A
 * page is loaded when it is first chosen, and kept as long as the view.
 */
export class tabview extends baseview {
  top_bar!: basetopview;
  tabs_pages!: c_uitablist;
  node_paper!: Node;
  node_pages!: Node;
  override covers = true;
  /** The system that the pages belong to. */
  sysID = 0;
  /** System ids of the tabs, from the left. */
  #tabs: readonly number[] = [];
  #chosen = 0;
  readonly #pages = new Map<number, basepagecontent>();

  override onLoad(): void {
    super.onLoad();
    this.top_bar.setHelpCfg(this.sysID);
    this.tabs_pages.setTabClickFunc((index) => this.choose(this.#tabs[index]));
    this.setTabs(Object.keys(systemmanager.instance.getSysByID(this.sysID)?.tab ?? {}).map(Number));
  }

  /** `pageIdx`: the first tab to show. */
  override receive({ pageIdx = 0 }: { pageIdx?: number }): void {
    this.tabs_pages.gotoTab(pageIdx, true);
    // If that tab is locked, no tab is chosen yet.
    if (!this.#chosen) this.tabs_pages.gotoTab(0);
  }

  override redraw(): void {
    this.updateRedPoint();
  }

  override updateRedPoint(): void {
    for (const [index, id] of this.#tabs.entries()) this.tabs_pages.redPointActive(index, this.isMarked(id));
  }

  /** Replaces the tabs of the system's row; chooses none. */
  protected setTabs(ids: readonly number[]): void {
    const systems = ids.map((id) => systemmanager.instance.getSysByID(id)!);
    const { tabs_pages: strip } = this;
    this.#tabs = ids;
    this.titleTabs(
      systems.map(({ name }) => name),
      systems.map(({ level }) => level),
    );
    ids.forEach((id, index) => {
      if (!systemmanager.instance.isThere(id)) strip.setBtnTabShowGray(index, true, text(107008));
    });
    this.updateRedPoint();
  }

  /** Sets the titles. If the tabs don't fill the width, they stand on the left. */
  protected titleTabs(titles: readonly (string | number)[], levels?: readonly (number | undefined)[]): void {
    const { tabs_pages: strip } = this;
    strip.setTabTitleList(titles, 0, levels);
    strip.node.x = Math.min(0, strip.node.width / 2 - TABS_FROM);
  }

  /** Shows the chosen page and updates it. */
  protected updatePage(): void {
    const page = this.#pages.get(this.#chosen);
    if (!page) return;
    turn(page, true);
    page.updatePage(this.subject());
  }

  /** What each page's `updatePage` gets. */
  protected subject(): unknown {
    return undefined;
  }

  /** Called when a tab was chosen; its page may still be loading. */
  protected turned(_sysID: number): void {}

  /** Whether a tab has a red point. */
  protected isMarked(sysID: number): boolean {
    return systemmanager.instance.isRedPoint(sysID);
  }

  /** Shows a page, even one that is locked or has no tab here. */
  protected choose(sysID: number): void {
    const old = this.#pages.get(this.#chosen);
    if (old && sysID !== this.#chosen) turn(old, false);
    this.#chosen = sysID;
    this.turned(sysID);
    if (this.#pages.has(sysID)) this.updatePage();
    else this.#load(sysID);
    this.updateRedPoint();
  }

  #load(sysID: number): void {
    const { name, rootPrefab = '' } = systemmanager.instance.getSysByID(sysID)!;
    this.loadResource(AssetType.Prefab, rootPrefab, (_, asset) => {
      if (!this.valid || this.#pages.has(sysID)) return;
      if (!asset) {
        tipsmanager.instance.flyMsg(`${name} --> 加载失败:`);
        return;
      }
      const root = instantiate(asset);
      const page = root.getComponent(basepagecontent)!;
      page.stage = root.find('node_stage');
      turn(page, false);
      if (page.stage) this.node.insert(page.stage, this.node_paper.siblingIndex);
      this.node_pages.add(root);
      this.#pages.set(sysID, page);
      if (sysID === this.#chosen) this.updatePage();
    });
  }
}

function turn(page: basepagecontent, shown: boolean): void {
  page.active = shown;
  if (page.stage) page.stage.active = shown;
}

/** Distance from the middle to the left edge of tabs that don't fill the width. */
const TABS_FROM = 338;

/** For content on the paper: keeps its distance to the lower edge of the screen. */
export const onPaper = (name: string, ...content: Node[]): Node =>
  node(name, { size: [720, 1280], with: part(Widget, { to: 'screen', bottom: 0 }) }, ...content);

/** The prefab of a `tabview`. `stage`: nodes above the paper, which has the pages and begins at 716 from the top. */
export const tabView = (name: string, component: tabview, ...stage: Node[]): Node =>
  node(
    name,
    { with: component },
    ...stage,
    onPaper(
      'node_paper',
      sprite('', 'ui/panel/large', { at: [0, -386], size: [728, 650] }),
      nested('tabs_pages', tablist, { at: [0, -42] }),
      node('node_pages'),
    ),
    topBar('top_bar'),
  );
