import { UI_EVT } from '#data/events/eventdef';
import { chooseSlot, fillOf, SLOTS } from '#heroes/refining/slots';
import { growthpoint } from '#ui/growth/growthpoint';
import { basecomponent } from '#ui/nodes/basecomponent';

const percent = (value: number) => (value ? `${value.toFixed(2)}%` : '0%');

/** The five elements around the hero; a tap chooses the one to fill. */
export class noderefiningeft extends basecomponent {
  override onLoad(): void {
    super.onLoad();
    for (const slot of SLOTS) this.onPress(this.#slot(slot).node, () => chooseSlot(slot));
    this.addEvt(UI_EVT.SEL_PET_POINT, (chosen) => {
      for (const slot of SLOTS) this.#slot(slot).node_chosen.active = slot === chosen;
    });
    this.redrawSoon();
  }

  override redraw(): void {
    for (const slot of SLOTS) {
      const [point, share] = [this.#slot(slot), fillOf(slot)];
      point.show(100 * share, 100, percent);
      if (share >= 1) point.node_chosen.active = false;
    }
  }

  #slot(slot: number): growthpoint {
    return this.node.children[slot - 1].getComponent(growthpoint)!;
  }
}
