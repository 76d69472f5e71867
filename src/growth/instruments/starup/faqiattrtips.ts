import { clientdb } from '#data/tables/clientdb';
import { faqimanager } from '#growth/instruments/faqimanager';
import { levelCell, levelcell } from '#growth/instruments/levelcell';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/faqi/faqiattrtips': faqiattrtips;
  }
}

/** All stars of an instrument, and what each brings. */
export class faqiattrtips extends basetip {
  lv_cell!: pxlistview;

  override receive({ faqiId, call }: { faqiId: number; call?: () => void }): void {
    if (call) this.setHideCallFunc(call);
    const { star } = faqimanager.instance.getFaqiData(faqiId);
    const rows = Object.values(clientdb.instance.getData('faqiStarLv')?.[faqiId] ?? {});
    this.lv_cell.cell = levelCell(2, true);
    this.lv_cell.show(rows, levelcell, (cell, row) => {
      cell.setData({ level: row.faqiLv, isReached: star >= row.faqiLv, row, desc: row.instruction });
    });
  }
}
