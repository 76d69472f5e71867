import type { Class } from '#engine/component';
import { Button } from '#engine/touch/button';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';

interface Tab {
  arr: readonly unknown[];
}
interface EntryCell extends basecomponent {
  updateData(entry: unknown): void;
}
/** Its node needs a `Button`. */
interface TabCell extends basecomponent {
  updateData(tab: Tab): void;
  setselect(chosen: boolean): void;
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    tableview: [tabCell: Class<TabCell>, entryCell: Class<EntryCell>, tabs: readonly Tab[]];
  }
}

/** A list of tabs and beside it the entries of the chosen tab. The event "tableview" brings both. */
export class tablescrollview extends basecomponent {
  lv_tabs!: pxlistview;
  lv_entries!: pxlistview;
  #show: ((chosen: number) => void) | undefined;

  override onLoad(): void {
    super.onLoad();
    this.addEvt('tableview', (tabCell, entryCell, tabs) => {
      if (this.node.live) this.initData(tabCell, entryCell, tabs);
    });
  }

  override onDisable(): void {
    this.#show = undefined;
    for (const list of [this.lv_tabs, this.lv_entries]) list.show([], basecomponent, () => {});
  }

  /** An empty list of tabs changes nothing. */
  initData(tabCell: Class<TabCell>, entryCell: Class<EntryCell>, tabs: readonly Tab[]): void {
    if (!tabs.length) return;
    this.#show = (chosen) => {
      if (!tabs[chosen]) return;
      this.lv_tabs.show(tabs, tabCell, (cell, tab, index) => {
        cell.updateData(tab);
        cell.setselect(index === chosen);
        cell.node.getComponent(Button)!.onClick(() => this.checkTable(index), this);
      });
      this.lv_entries.show(tabs[chosen].arr, entryCell, (cell, entry) => cell.updateData(entry));
    };
    this.checkTable(0);
  }

  checkTable(index: number): void {
    this.#show?.(index);
  }
}
