import { CITY_MSG } from '#data/events/eventdef';
import { trialwindow } from '#main/trials/trialwindow';
import type { pxlistview } from '#ui/lists/pxlistview';
import { systemmanager } from '#ui/systems/systemmanager';
import { baseview } from '#ui/views/baseview';

/** The modes that can be played every day. */
export class everydayview extends baseview {
  lv_modes!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    this.redrawOn(CITY_MSG.RED_POINT);
  }

  override redraw(): void {
    this.lv_modes.show(systemmanager.EveryDayViews, trialwindow, (cell, id) => cell.setData(id));
  }
}
