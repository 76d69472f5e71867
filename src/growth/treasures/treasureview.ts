import { clientdb } from '#data/tables/clientdb';
import { membersOf } from '#growth/treasures/suittier';
import { treasuremanager } from '#growth/treasures/treasuremanager';
import { treasureplace } from '#growth/treasures/treasureplace';
import { treasuresuitcell } from '#growth/treasures/treasuresuitcell';
import type { pxlistview } from '#ui/lists/pxlistview';
import { baseview } from '#ui/views/baseview';
import type { c_uitablist } from '#ui/views/c_uitablist';

const db = clientdb.instance;
const treasures = treasuremanager.instance;
const singles = () =>
  db
    .rows('treasure')
    .filter(({ suitId }) => !suitId)
    .map(({ ID }) => ID);

/** All treasures: the suits, and those that belong to none. */
export class treasureview extends baseview {
  tabs_kinds!: c_uitablist;
  lv_suits!: pxlistview;
  lv_singles!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    this.tabs_kinds.setTabTitleList([204330, 204331]);
    this.tabs_kinds.setTabClickFunc(() => this.redraw());
    this.tabs_kinds.gotoTab(0);
  }

  override redraw(): void {
    const page = this.tabs_kinds.getCurTabIdx();
    this.lv_suits.active = page === 0;
    this.lv_singles.active = page === 1;
    if (page) this.lv_singles.show(singles(), treasureplace, (place, id) => place.show(id));
    else this.lv_suits.show(db.rows('treasuresuit'), treasuresuitcell, (cell, suit) => cell.setData(suit));
    this.updateRedPoint();
  }

  /** Only the tab that isn't open gets a red point; on the open page the treasures have their own. */
  override updateRedPoint(): void {
    const kinds = [() => db.rows('treasuresuit').flatMap(membersOf), singles];
    for (const [tab, ids] of kinds.entries()) {
      this.tabs_kinds.redPointActive(tab, tab !== this.tabs_kinds.getCurTabIdx() && ids().some(isWaiting));
    }
  }
}

const isWaiting = (id: number) =>
  treasures.isCanActive(id) || treasures.isCanUpgrade(treasures.getTreasureByTypeID(id));
