import { Layout } from '#engine/layout/layout';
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

const HIGHEST = 1200;

/** One gem, or several below each other. */
export class holyinfotip extends basetip {
  node_cards!: Node;

  /** Gems of the player or of others; icons pass their records. */
  override receive(gems: readonly (holydata | IconRecord)[]): void {
    for (const gem of gems) {
      this.node_cards
        .add(instantiate(card))
        .getComponent(holyinfocell)!
        .setData(gem as holydata);
    }
    this.node_cards.getComponent(Layout)!.apply();
    this.node_cards.scale = Math.min(1, HIGHEST / this.node_cards.height);
  }
}
