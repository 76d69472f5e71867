import type { Node } from '#engine/node';
import { nested, node, type Place, part, richtext, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { colour, paperText } from '#ui/blocks';
import { c_costitem } from '#ui/icons/c_costitem';
import { itemIcon } from '#ui/icons/itemicon';

/** An upright cost cell, 124 by 166, for rows from which the player chooses one. */
export const costTile = (name: string, place?: Place): Node => nested(name, tile, place);

const tile = () =>
  node(
    'c_costitem',
    { size: [124, 166], with: [part(Button, { zoom: 1.03 }), part(c_costitem, { spentAt: [52, 78] })] },
    itemIcon('icon_ts', { at: [0, 26], scale: 0.88 }),
    sprite(
      'img_more',
      'ui/button/small/jade',
      { at: [38, -8], size: [36, 38] },
      sprite('', 'ui/mark/plus', { at: [0, 2], size: [26, 26] }),
    ),
    paperText('text_name', '', { at: [0, -38], size: [116, 28], fontSize: 20 }),
    richtext('text_have', '', { at: [0, -66], size: [120, 30], fontSize: 22, color: colour.brown }),
  );
