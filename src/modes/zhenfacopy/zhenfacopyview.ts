import { CITY_MSG, NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { type CopyMap, zhenfacopymanager } from '#modes/zhenfacopy/zhenfacopymanager';
import { zhenfacopymap } from '#modes/zhenfacopy/zhenfacopymap';
import { Server } from '#net/link/csdefmanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';

const copies = zhenfacopymanager.instance;

/** The five bosses of the formation copy, and when each can be met. */
export class zhenfacopyview extends baseview {
  lv_maps!: pxlistview;
  override covers = true;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.ZHENFA_COPY_QUERY, this.#resume);
    this.redrawOn(CITY_MSG.RED_POINT);
    Server.ZhenFaCopy.query();
  }

  override redraw(): void {
    this.lv_maps.show(clientdb.instance.rows('zhenfamap'), zhenfacopymap, (cell, map) =>
      cell.setData(map, () => this.#enter(map)),
    );
  }

  /** After a fight the same boss opens again, if it is still his day. */
  #resume(): void {
    this.redraw();
    const map = copies.getMapCfgByID(copies.getBattleMapCfg()?.groupId ?? 0);
    copies.setBattleMapCfg(undefined);
    if (map && copies.isOpen(map)) this.#enter(map);
  }

  #enter(map: CopyMap): void {
    if (copies.isOpen(map)) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ZHENFA_COPY_STAGE, { mapID: map.id });
    else tipsmanager.instance.refuse(map.openDesc);
  }
}
