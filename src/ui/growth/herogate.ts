import type { Node } from '#engine/node';
import { fieldTypes, node, part } from '#engine/prefab';
import { tween } from '#engine/time/tween';
import { GATE, moonGate } from '#ui/growth/moongate';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lateeffect } from '#ui/skeletons/lateeffect';

/** Distance to the side at which the wall hides a hero. */
const ASIDE = 460;
const slow = { ease: 'quadOut' } as const;

/** Shows a hero through the gate; the next one slides in and pushes him out. */
export class herogate extends basecomponent {
  #look = '';

  /** `from`: he comes from the right (1) or the left (-1). Without a `look` nobody comes. */
  show(look: string, from: number): void {
    if (look === this.#look) return;
    for (const old of this.node.children) {
      tween(old)
        .to(0.5, { x: -from * ASIDE }, slow)
        .call(() => old.destroy())
        .start();
    }
    const hero = this.node.add(node('', { at: [this.#look ? from * ASIDE : 0, 0] }));
    tween(hero).to(0.5, { x: 0 }, slow).start();
    if (look) new lateeffect(hero, look).show(true);
    this.#look = look;
  }
}

fieldTypes.gate = herogate;

/** The moon gate with a `herogate`; named `gate_...` this fills the field of the same name. */
export function heroGate(name: string, outlook: Parameters<typeof moonGate>[0]): Node {
  const gate = moonGate(outlook);
  const place = node(name, { at: [GATE[0], GATE[1] - 186], scale: 0.58, with: part(herogate) });
  // In front of the landscape and behind the wall.
  gate.insert(place, 1);
  return gate;
}
