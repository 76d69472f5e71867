import { NET_EVT } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { equipinfocell } from '#equipment/gear/card/equipinfocell';
import card from '#equipment/gear/card/equipinfocell.prefab';
import type { equipdata } from '#equipment/gear/equipdata';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import type { IconRecord } from '#ui/icons/c_icon';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/equip/equipinfotip': equipinfotip;
  }
}

interface Shown {
  /** Pieces of the player or of others; icons pass their records. */
  equipList: readonly (equipdata | IconRecord)[];
  /** The slot for a piece that isn't worn; without it there is no button to put it on. */
  slotId?: number;
  /** All slots of the pieces' owner. */
  equipSlotList?: Readonly<Record<number, equipslotdata>>;
}

/** Limit for the cards' upper edge, from the middle of the screen. */
const HIGHEST = 600;

/** One piece of equipment, or several side by side. */
export class equipinfotip extends basetip {
  node_cards!: Node;
  #shown!: Shown;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.EQUIP_USE, this.hide);
  }

  override receive(shown: Shown): void {
    this.#shown = shown;
    this.renew();
  }

  override redraw(): void {
    for (const one of this.node_cards.parts(equipinfocell)) one.showLock();
  }

  override renew(): void {
    const { equipList, slotId, equipSlotList = {} } = this.#shown;
    this.node_cards.destroyChildren();
    const cards = equipList.map((piece) => {
      const made = this.node_cards.add(instantiate(card));
      made.getComponent(equipinfocell)!.setData(piece as equipdata, slotId, Object.values(equipSlotList));
      return made;
    });
    const top = Math.min(HIGHEST, Math.max(...cards.map(({ height }) => height)) / 2);
    for (const [i, { width }] of cards.entries()) {
      cards[i].setPosition((i - (cards.length - 1) / 2) * (width + 8), top);
    }
  }
}
