import type { Node } from '#engine/node';
import { gearpage } from '#equipment/gear/training/gearpage';

/** A page whose growth is bought step by step. */
export abstract class gearsteps extends gearpage {
  /** Price and buttons of the next step; after the last one `node_max` is shown instead. */
  node_step!: Node;
  node_max!: Node;

  protected showStep(isLast: boolean): void {
    this.node_step.active = !isLast;
    this.node_max.active = isLast;
  }
}
