import { clientdb } from '#data/tables/clientdb';
import { faqimanager } from '#growth/instruments/faqimanager';
import { levelCell, levelcell } from '#growth/instruments/levelcell';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/faqi/faqiguideattrtips': faqiguideattrtips;
  }
}

const columns = { types: 'guideEffectType', values: 'guideEffectValue' };

/** What a group of the handbook gives at each level with a reward. */
export class faqiguideattrtips extends basetip {
  lv_cell!: pxlistview;

  override receive({ guideId, call }: { guideId: number; call?: () => void }): void {
    if (call) this.setHideCallFunc(call);
    const reached = faqimanager.instance.getGuideLv(guideId);
    const rows = Object.values(clientdb.instance.getData('faqiGuideLv')?.[guideId] ?? {});
    const rewarded = rows.filter((row) => row.rewardItem && row.rewardNum);
    this.lv_cell.cell = levelCell(4);
    this.lv_cell.show(rewarded, levelcell, (cell, row) => {
      cell.setData({ level: row.faqiLv, isReached: reached >= row.faqiLv, row, ...columns });
    });
  }
}
