import type { Node } from '#engine/node';
import { equiplistcell, listCell, SLOTS } from '#equipment/gear/card/equiplistcell';
import { equipmanager } from '#equipment/gear/equipmanager';
import { rolemodel } from '#main/rolemodel/rolemodel';
import type { pxlistview } from '#ui/lists/pxlistview';
import { baseview } from '#ui/views/baseview';

/** The hero, and all that he wears, row by row. */
export class equiplist extends baseview {
  node_hero!: Node;
  lv_list!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    this.node_hero.getComponent(rolemodel)!.showPlayer();
    const slots = equipmanager.instance.equipSlotList;
    const rows = Array.from({ length: Math.ceil(slots.length / SLOTS) }, (_, i) =>
      slots.slice(SLOTS * i, SLOTS * (i + 1)),
    );
    this.lv_list.cell = listCell;
    this.lv_list.show(rows, equiplistcell, (cell, row, index) => cell.setData(index, row));
  }
}
