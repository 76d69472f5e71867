import type { Node } from '#engine/node';
import { instantiate, node, type Place, part } from '#engine/prefab';
import { faqiaddnode, slotNode } from '#growth/instruments/faqiaddnode';
import type { faqidata } from '#growth/instruments/faqidata';
import { faqiicon, instrumentIcon } from '#growth/instruments/faqiicon';
import { basecomponent } from '#ui/nodes/basecomponent';

/** A slot of a plan: shows its instrument or an empty place. Each is only made when it is needed. */
export class slotholder extends basecomponent {
  kind = 0;
  slot = 0;
  width = 0;
  #icon: faqiicon | undefined;
  #free: faqiaddnode | undefined;

  hold(instrument: faqidata): faqiicon {
    const { width } = this;
    this.#icon ??= this.#add(() => instrumentIcon('icon', { width, isPlaced: true })).getComponent(faqiicon)!;
    this.#turn(true);
    this.#icon.setSvrData(instrument);
    return this.#icon;
  }

  free(): faqiaddnode {
    this.#free ??= this.#add(() => slotNode(this.kind, this.width)).getComponent(faqiaddnode)!;
    this.#turn(false);
    return this.#free;
  }

  #add(build: () => Node): Node {
    return this.node.add(instantiate(build));
  }

  #turn(isHeld: boolean): void {
    if (this.#icon) this.#icon.active = isHeld;
    if (this.#free) this.#free.active = !isHeld;
  }
}

export const slotHolder = (kind: number, slot: number, width: number, place: Place): Node =>
  node(`slot_${slot}`, { ...place, with: part(slotholder, { kind, slot, width }) });
