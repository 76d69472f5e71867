import { isDailyTaskPrize } from '#activity/missions/prizes';
import { CITY_MSG } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import { instantiate, type Prefab } from '#engine/prefab';
import type { Button } from '#engine/touch/button';
import { basetip } from '#ui/popups/basetip';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import type { c_uitablist } from '#ui/views/c_uitablist';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/task/taskmainview': taskmainview;
  }
}

/** The day's missions, and achievements. */
export class taskmainview extends basetip {
  tabs_pages!: c_uitablist;
  btn_close!: Button;
  node_show!: Node;
  /** Built when they are first chosen. */
  pages: readonly Prefab[] = [];
  readonly #built: Node[] = [];

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_close, this.hide);
    this.tabs_pages.setTabTitleList(Object.values(systemmanager.instance.getSystemFuncsNames(SYS_VIEW_ENUM.TASK)!));
    this.tabs_pages.setTabClickFunc((index) => this.#choose(index));
    this.tabs_pages.gotoTab(0);
    this.redrawOn(CITY_MSG.RED_POINT);
  }

  override redraw(): void {
    for (const index of this.pages.keys()) this.tabs_pages.redPointActive(index, isDailyTaskPrize(index));
  }

  #choose(index: number): void {
    this.#built[index] ??= this.node_show.add(instantiate(this.pages[index]));
    for (const page of this.node_show.children) page.active = page === this.#built[index];
  }
}
