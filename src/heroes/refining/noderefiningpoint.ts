import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import type { Node } from '#engine/node';
import type { Button } from '#engine/touch/button';
import { petmanager } from '#heroes/hero/petmanager';
import { changesBy } from '#heroes/power/changes';
import { chooseSlot, fillOf, SLOTS, slotRow } from '#heroes/refining/slots';
import { offerTen } from '#heroes/training/offerten';
import { Server } from '#net/link/csdefmanager';
import type { changelist } from '#ui/attributes/changelist';
import { spendOn } from '#ui/growth/spend';
import { c_costitem } from '#ui/icons/c_costitem';
import { basecomponent } from '#ui/nodes/basecomponent';

const TEN_OPEN = 100011;

/** Fills the five elements of the body, one raise or ten at a time. */
export class noderefiningpoint extends basecomponent {
  lv_changes!: changelist;
  node_costs!: Node;
  btn_lv_1!: Button;
  btn_lv_2!: Button;
  #chosen: number = SLOTS[0];

  override onLoad(): void {
    super.onLoad();
    offerTen(this.btn_lv_1, this.btn_lv_2, TEN_OPEN, 410001);
    this.#raise(this.btn_lv_1, 1);
    this.#raise(this.btn_lv_2, 10);
    for (const slot of SLOTS) this.#cell(slot).setCallBack(() => chooseSlot(slot));
    this.addEvt(UI_EVT.SEL_PET_POINT, this.#choose);
    this.redrawSoon();
  }

  override redraw(): void {
    for (const slot of SLOTS) {
      const { costId, costNum } = slotRow(slot);
      this.#cell(slot).setData({ itemId: costId, need: costNum });
    }
    // If the chosen slot is full, the first one that isn't is chosen.
    const open = fillOf(this.#chosen) < 1 ? this.#chosen : (SLOTS.find((slot) => fillOf(slot) < 1) ?? 0);
    eventmanager.getInstance().emit(UI_EVT.SEL_PET_POINT, open);
  }

  #choose(chosen: number): void {
    if (!chosen) return;
    // Holding the button fills only one element, not the next ones, too.
    if (chosen !== this.#chosen) this.btn_lv_1.release();
    this.#chosen = chosen;
    for (const slot of SLOTS) this.#cell(slot).setSelect(slot === chosen);
    const { grown } = petmanager.instance.getOnePosPet()!;
    this.lv_changes.showChanges(changesBy(slotRow(chosen), grown.bodyPointAttr), true);
  }

  #cell(slot: number): c_costitem {
    return this.node_costs.children[slot - 1].getComponent(c_costitem)!;
  }

  #raise(button: Button, times: number): void {
    spendOn(button, {
      costs: () => {
        const { costId, costNum } = slotRow(this.#chosen);
        return [{ itemId: costId, need: costNum * times }];
      },
      send: () => Server.Pet.bodyGrade(this.#chosen, times),
      repeats: times === 1,
    });
  }
}
