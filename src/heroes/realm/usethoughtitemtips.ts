import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { petmanager } from '#heroes/hero/petmanager';
import { usethoughtitemcell } from '#heroes/realm/usethoughtitemcell';
import { countOf } from '#ui/icons/recordof';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/actor/usethoughtitemtips': usethoughtitemtips;
  }
}

/** The player's talismans that make the tribulation likelier to succeed. */
export class usethoughtitemtips extends basetip {
  lv_items!: pxlistview;
  node_nothing!: Node;

  /** `choose` gets the index of the chosen talisman in the tribulation's list. */
  override receive(choose: (index: number) => void): void {
    const row = clientdb.instance.getThoughInfoByLv(petmanager.instance.getOnePosPet()!.throughLv + 1);
    const helps = (row?.successItem ?? [])
      .map((id, index) => ({ id, index, help: row!.successPer[index] }))
      .filter(({ id }) => countOf(id) > 0);
    this.node_nothing.active = !helps.length;
    this.lv_items.show(helps, usethoughtitemcell, (cell, { id, index, help }) =>
      cell.setData(id, `${text(410020)}:${help / 100}%`, () => {
        choose(index);
        this.hide();
      }),
    );
  }
}
