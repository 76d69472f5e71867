import { type Cost, costs } from '#data/tools/costs';
import type { Button } from '#engine/touch/button';
import type { AttributeMap } from '#heroes/power/attributes';
import { changesBy } from '#heroes/power/changes';
import type { changelist } from '#ui/attributes/changelist';
import type { costlist } from '#ui/growth/costlist';
import { spendOn } from '#ui/growth/spend';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The next step on one of the hero's ways: what it adds, what it costs, and the buttons that take it. */
export abstract class growthstep extends basecomponent {
  lv_changes!: changelist;
  costs_step!: costlist;

  /** Its row in the tables, and what the way has added so far. */
  protected abstract next(): { row: object | null; grown: AttributeMap };

  override redraw(): void {
    const { row, grown } = this.next();
    this.lv_changes.showChanges(changesBy(row, grown), true);
    this.costs_step.show(this.#price(1));
  }

  /** Whether it may be taken at all; if not, says why. */
  protected allowed(): boolean {
    return true;
  }

  /** Makes a button take `times` steps at once, each at the price of the next one. */
  protected take(button: Button, times: number, send: () => boolean): void {
    spendOn(button, {
      allowed: () => this.allowed(),
      costs: () => this.#price(times),
      send,
      repeats: times === 1,
    });
  }

  #price(times: number): Cost[] {
    return costs(this.next().row, 'costId#', 'costNum#', 2).map(({ itemId, need }) => ({ itemId, need: need * times }));
  }
}
