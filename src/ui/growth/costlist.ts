import type { Cost } from '#data/tools/costs';
import { grid } from '#engine/build';
import type { Node } from '#engine/node';
import { fieldTypes, instantiate, type Place, part } from '#engine/prefab';
import { c_costitem } from '#ui/icons/c_costitem';
import prefab from '#ui/icons/c_costitem.prefab';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Lists what an upgrade costs, one cell per thing. */
export class costlist extends basecomponent {
  /** The cells in use come first, then hidden ones. */
  readonly cells: c_costitem[] = [];

  show(costs: readonly Cost[]): void {
    while (this.cells.length < costs.length) {
      this.cells.push(this.node.add(instantiate(prefab)).getComponent(c_costitem)!);
    }
    this.cells.forEach((cell, i) => {
      cell.active = i < costs.length;
      if (cell.active) cell.setData(costs[i]);
    });
  }
}

fieldTypes.costs = costlist;

/** Two cells per line, a single one in the middle. Named `costs_...` it fills the field of the same name. */
export const costList = (name: string, place: Place): Node =>
  grid(name, { size: [620, 0], count: 2, spacingX: 8, spacingY: 8, alignX: 'center', ...place, with: part(costlist) });
