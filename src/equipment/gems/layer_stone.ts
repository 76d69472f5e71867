import { NET_EVT } from '#data/events/eventdef';
import { equipmanager } from '#equipment/gear/equipmanager';
import type { gearfacts } from '#equipment/gear/training/gearfacts';
import { gearpage } from '#equipment/gear/training/gearpage';
import { cell_stoneinfo } from '#equipment/gems/cell_stoneinfo';
import { holymanager } from '#equipment/gems/holymanager';
import type { pxlistview } from '#ui/lists/pxlistview';

/** The sockets of a slot: more of them open with the player's level. */
export class layer_stone extends gearpage {
  facts_piece!: gearfacts;
  lv_sockets!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.HOLY_USEHOLY, this.grew);
  }

  protected override draw(grew: boolean): void {
    super.draw(grew);
    const { slot } = this;
    this.facts_piece.show(slot);
    const gems = equipmanager.instance.getStoneIdListBySlotID(slot.baseID);
    this.lv_sockets.show(gems, cell_stoneinfo, (cell, id, indexId) =>
      cell.setData({ slotdata: slot, indexId, stone: holymanager.instance.getHoly(id) }),
    );
  }
}
