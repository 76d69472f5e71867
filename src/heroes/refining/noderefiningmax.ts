import type { Node } from '#engine/node';
import { petmanager } from '#heroes/hero/petmanager';
import { eftchangecell } from '#ui/attributes/eftchangecell';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Damage of the first element. */
const METAL = 1012;

/** The body can't be refined any further: what the five elements do now. */
export class noderefiningmax extends basecomponent {
  node_attr!: Node;

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  override redraw(): void {
    const hero = petmanager.instance.getOnePosPet()!;
    this.node_attr.parts(eftchangecell).forEach((row, i) => {
      row.setType(3);
      row.setData({ type: METAL + i, cur: hero.getSumOnceAttr(METAL + i) });
    });
  }
}
