import type { Class } from '#engine/component';
import type { Node } from '#engine/node';
import { rolemodel } from '#main/rolemodel/rolemodel';
import type { pedestal } from '#ui/growth/pedestal';
import type { pxlistview } from '#ui/lists/pxlistview';
import type { basecomponent } from '#ui/nodes/basecomponent';
import { basepagecontent } from '#ui/views/basepagecontent';

/** A row of the list. `grew`: the art has just gained a level. */
export interface ArtCell extends basecomponent {
  show(id: number, grew: boolean): void;
}

/** The arts of one tier below the hero, sorted by `rank`. */
export abstract class artpage extends basepagecontent {
  lv_arts!: pxlistview;
  pedestal_hero!: pedestal;
  node_hero!: Node;
  protected abstract readonly cell: Class<ArtCell>;
  /** Ids of the arts in the order shown last. */
  #order: readonly number[] = [];
  /** Levels shown last. */
  readonly #levels = new Map<number, number>();

  protected abstract ids(): readonly number[];
  protected abstract levelOf(id: number): number;
  protected abstract rank(id: number): number;

  override onLoad(): void {
    super.onLoad();
    this.node_hero.getComponent(rolemodel)!.showPlayer();
  }

  override redraw(): void {
    const order = this.#order.length ? this.#order : this.ids();
    this.#order = this.arrange(order);
    const hasRisen = (id: number) => this.levelOf(id) > (this.#levels.get(id) ?? Number.POSITIVE_INFINITY);
    const risen = new Set(this.#order.filter(hasRisen));
    this.lv_arts.show(this.#order, this.cell, (cell, id) => cell.show(id, risen.has(id)));
    for (const id of this.#order) this.#levels.set(id, this.levelOf(id));
    if (risen.size) this.pedestal_hero.grow();
    // Cells that are made later, by scrolling, must not play the animation again.
    risen.clear();
  }

  /** Arts of the same rank keep their order. */
  protected arrange(order: readonly number[]): number[] {
    return [...order].sort((a, b) => this.rank(a) - this.rank(b));
  }
}
