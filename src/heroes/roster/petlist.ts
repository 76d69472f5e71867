import { UI_EVT } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import { companions, jadesOf } from '#heroes/hero/jades';
import { baseview } from '#ui/views/baseview';
import type { c_uitablist } from '#ui/views/c_uitablist';

const JADES = 1;

/** The heroes who have joined or can be summoned, and the soul jades for that. */
export class petlist extends baseview {
  tabs_pages!: c_uitablist;
  node_hero!: Node;
  node_chip!: Node;
  override covers = true;

  override onLoad(): void {
    super.onLoad();
    this.tabs_pages.setTabTitleList([101067, '魂玉']);
    this.tabs_pages.setTabClickFunc((index) => {
      this.node_hero.active = index !== JADES;
      this.node_chip.active = index === JADES;
    });
    this.tabs_pages.gotoTab(0);
    this.addEvt(UI_EVT.UPDATE_RED_POINT, () => this.updateRedPoint());
    this.updateRedPoint();
  }

  override updateRedPoint(): void {
    this.tabs_pages.redPointActive(
      JADES,
      companions().some((row) => jadesOf(row).isFull),
    );
  }
}
