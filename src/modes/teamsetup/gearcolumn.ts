import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Control } from '#engine/touch/control';
import { paperText } from '#ui/blocks';
import { c_icon, type IconRecord } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';

const [ICON, STEP, HEAD] = [0.74, 76, 36];
export const columnHeight = (count: number): number => STEP * count + HEAD;

/** A set of things in a place of the team, one below the other. Sets change places by a drag. */
export class gearcolumn extends basecomponent {
  text_set!: Label;
  img_check!: Sprite;
  node_things!: Node;

  /** `set` 0: none. It is pale if no hero stands there to wear it. */
  show(set: number, things: readonly (IconRecord | undefined)[], isWorn: boolean): void {
    this.text_set.text = set || '';
    this.node_things.opacity = isWorn ? 255 : 90;
    for (const [i, { components }] of this.node_things.children.entries()) {
      const icon = components.find((one) => one instanceof c_icon)!;
      icon.setItem(set ? things[i] : undefined);
      icon.setNoClicking();
    }
  }
}

export const gearColumn = (x: number, count: number): Node => {
  const top = columnHeight(count) / 2;
  return sprite(
    'column',
    'ui/panel/inner',
    { at: [x, 0], size: [96, 2 * top], with: [new Control(), part(gearcolumn)] },
    paperText('text_set', '', { at: [0, top - HEAD / 2 - 2], fontSize: 22, bold: true }),
    node(
      'node_things',
      {},
      ...Array.from({ length: count }, (_, i) =>
        itemIcon('thing', { at: [0, top - HEAD + 2 - STEP * (i + 0.5)], scale: ICON }),
      ),
    ),
    sprite('img_check', 'ui/mark/tick', { at: [30, top - HEAD / 2], size: [34, 34], active: false }),
  );
};
