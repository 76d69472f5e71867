import type { EventName } from '#data/events/eventmanager';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import type { Button } from '#engine/touch/button';
import type { animaldata } from '#growth/beasts/animaldata';
import type { AttributeChange, eftchangecell } from '#ui/attributes/eftchangecell';
import type { costlist } from '#ui/growth/costlist';
import { spendOn } from '#ui/growth/spend';
import { basepagecontent } from '#ui/views/basepagecontent';

/** The next step of a beast: what it changes, what it costs, and the button that takes it. */
export abstract class beaststep extends basepagecontent {
  eft_change!: eftchangecell;
  costs_step!: costlist;
  btn_step!: Button;
  node_step!: Node;
  node_max!: Node;
  protected beast!: animaldata;
  /** Event of the answer. */
  protected abstract readonly answer: EventName;

  protected abstract change(): AttributeChange;
  /** Empty at the highest level. */
  protected abstract price(): Cost[];
  protected abstract send(): boolean;

  override onLoad(): void {
    super.onLoad();
    spendOn(this.btn_step, {
      costs: () => this.price(),
      send: () => this.send(),
      repeats: true,
    });
    this.addEvt(this.answer, () => this.node.live && this.draw(true));
  }

  override updatePage(beast: animaldata): void {
    this.beast = beast;
    this.redraw();
  }

  override redraw(): void {
    this.draw(false);
  }

  protected draw(grew: boolean): void {
    const price = this.price();
    const isLast = !price.length;
    this.eft_change.setType(isLast ? 3 : 0);
    this.eft_change.setData(this.change(), grew);
    this.node_step.active = !isLast;
    this.node_max.active = isLast;
    this.costs_step.show(price);
  }
}
