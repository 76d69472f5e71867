import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import type { holydata } from '#equipment/gems/holydata';
import { holyinfocell } from '#equipment/gems/holyinfocell';
import card from '#equipment/gems/holyinfocell.prefab';
import type { IconRecord } from '#ui/icons/c_icon';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/holy/holyinfotip': holyinfotip;
  }
}

/** One gem, or several side by side. */
export class holyinfotip extends basetip {
  node_cards!: Node;

  /** Icons know all gems alike. */
  override receive(gems: readonly (holydata | IconRecord)[]): void {
    for (const [i, gem] of gems.entries()) {
      const made = this.node_cards.add(instantiate(card));
      made.getComponent(holyinfocell)!.setData(gem as holydata);
      made.setPosition((i - (gems.length - 1) / 2) * (made.width + 8), made.height / 2);
    }
  }
}
