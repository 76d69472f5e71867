import { clientdb } from '#data/tables/clientdb';
import type { Button } from '#engine/touch/button';
import { faqimanager } from '#growth/instruments/faqimanager';
import { guideCell, guidecell } from '#growth/instruments/handbook/guidecell';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/faqi/faqihandbooktips': faqihandbooktips;
  }
}

const instruments = faqimanager.instance;

/** The groups of instruments: first those with a reward to take, then the highest. */
export class faqihandbooktips extends basetip {
  lv_cell!: pxlistview;
  btn_help!: Button;

  override onLoad(): void {
    super.onLoad();
    this.lv_cell.cell = guideCell;
    this.onPress(this.btn_help, () => tipsmanager.instance.showHelpTip(SYS_VIEW_ENUM.FAQI_HANDBOOK));
    this.redrawSoon();
  }

  override redraw(): void {
    const groups = [...clientdb.instance.rows('faqiguide')].sort(
      (a, b) =>
        Number(instruments.isRewardWaiting(b.id)) - Number(instruments.isRewardWaiting(a.id)) ||
        instruments.getGuideLv(b.id) - instruments.getGuideLv(a.id) ||
        a.id - b.id,
    );
    this.lv_cell.show(groups, guidecell, (cell, row) => cell.setData(row));
  }
}
