import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import { artpage } from '#growth/arts/screens/artpage';
import { rankOf } from '#growth/arts/screens/risingart';
import { skillslot } from '#growth/arts/screens/skillslot';
import { scrollFor, wuxue_cell_3 } from '#growth/arts/screens/wuxue_cell_3';
import { wuxuemanager } from '#growth/arts/wuxuemanager';

const { jueji } = wuxuemanager.instance;

/** The ultimate skills, and the two slots that go into battle. */
export class layer_wuxue_3 extends artpage {
  node_btm!: Node;
  protected readonly cell = wuxue_cell_3;

  protected ids = () => jueji.ids;
  protected levelOf = (id: number) => jueji.getLevel(id) ?? 0;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.WUXUE_EQUIP_SUCCESS, () => this.#showSlots(true));
    this.addEvt(NET_EVT.WUXUE_UNEQUIP_SUCCESS, () => this.#showSlots(true));
  }

  override redraw(): void {
    super.redraw();
    this.#showSlots();
  }

  /** Skills that can be learned now come first. */
  protected rank(id: number): number {
    return !jueji.isLearned(id) && !clientdb.instance.lackOf(scrollFor(id)) ? 0 : rankOf(jueji, id);
  }

  protected override arrange(order: readonly number[]): number[] {
    return super.arrange([...order].sort((a, b) => a - b));
  }

  #showSlots(isNew = false): void {
    for (const slot of this.node_btm.parts(skillslot)) {
      slot.show(isNew);
      slot.mark();
    }
  }
}
