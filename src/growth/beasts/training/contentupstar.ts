import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import { beaststep } from '#growth/beasts/training/beaststep';
import { starcard } from '#growth/beasts/training/starcard';
import { Server } from '#net/link/csdefmanager';
import type { AttributeChange } from '#ui/attributes/eftchangecell';

/** Raises a beast's star, which improves its skill and its highest level. */
export class contentupstar extends beaststep {
  node_anl_1!: Node;
  node_anl_2!: Node;
  node_anl_showmax!: Node;
  protected override readonly answer = NET_EVT.ANIMAL_STAR;

  protected override change(): AttributeChange {
    const row = this.#next ?? this.#star(this.beast.star)!;
    const cur = this.beast.starAttr[`ATTR_${row.effectType1}`];
    return { type: row.effectType1, cur, next: cur + (this.#next?.effectValue1 ?? 0) };
  }

  protected override price(): Cost[] {
    return this.#next ? [{ itemId: this.beast.picesId, need: this.#next.costNum }] : [];
  }

  protected override send(): boolean {
    return Server.Animal.star(this.beast.baseID);
  }

  protected override draw(grew: boolean): void {
    super.draw(grew);
    const { star } = this.beast;
    const isLast = !this.#next;
    const show = (node: Node, shown: boolean, at: number) => {
      node.active = shown;
      if (shown) node.getComponent(starcard)!.show(this.beast, at, grew && at === star);
    };
    show(this.node_anl_1, !isLast, star);
    show(this.node_anl_2, !isLast, star + 1);
    show(this.node_anl_showmax, isLast, star);
  }

  get #next() {
    return this.#star(this.beast.star + 1);
  }

  #star(star: number) {
    return clientdb.instance.getAnlStarById(this.beast.baseID, star);
  }
}
