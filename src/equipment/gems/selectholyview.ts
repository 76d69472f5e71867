import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { Button } from '#engine/touch/button';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import { holymanager } from '#equipment/gems/holymanager';
import { selectholycell } from '#equipment/gems/selectholycell';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/holy/selectholyview': selectholyview;
  }
}

interface Socket {
  slotdata: equipslotdata;
  idx: number;
  /** The kind that sits there, 0 for none. */
  stoneBaseId: number;
}

/** Puts a free gem into a socket; the best ones come first. */
export class selectholyview extends basetip {
  lv_gems!: pxlistview;
  node_empty!: Node;
  btn_go!: Button;
  #socket!: Socket;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.addEvt(NET_EVT.HOLY_USEHOLY, this.hide);
    this.onPress(this.btn_go, () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.MARKET_MAIN_VIEW));
  }

  override receive(socket: Socket): void {
    this.#socket = socket;
    this.redraw();
  }

  override redraw(): void {
    const { slotdata, idx, stoneBaseId } = this.#socket;
    const kinds = clientdb.instance
      .rows('gongfa')
      .filter(({ type }) => slotdata.stoneTypeList.includes(type))
      .map(({ ID, level }) => ({ ID, level, count: holymanager.instance.getUnHolyListByBaseID(ID).length }))
      .filter(({ count }) => count > 0)
      .sort((a, b) => b.level - a.level || a.ID - b.ID);
    this.node_empty.active = !kinds.length;
    this.lv_gems.active = kinds.length > 0;
    this.lv_gems.show(kinds, selectholycell, (cell, { ID, count }) =>
      cell.setData({ holyId: ID, slotdata, idx, curholy: stoneBaseId, count }),
    );
  }
}
