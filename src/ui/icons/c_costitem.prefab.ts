import { part, richtext, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { colour, paperText } from '#ui/blocks';
import { c_costitem } from '#ui/icons/c_costitem';
import { itemIcon } from '#ui/icons/itemicon';

const left = { anchor: [0, 0.5] } as const;

/** For use on paper; `costList` places them. */
export default () =>
  sprite(
    'c_costitem',
    'ui/panel/inner',
    { size: [306, 80], with: [part(Button, { zoom: 1.03 }), part(c_costitem)] },
    itemIcon('icon_ts', { at: [-112, 0], scale: 0.68 }),
    paperText('text_name', '???', { ...left, at: [-68, 17], size: [120, 30], fontSize: 22 }),
    richtext('text_have', '???', { ...left, at: [-68, -15], size: [154, 34], fontSize: 26, color: colour.brown }),
    sprite(
      'img_more',
      'ui/button/small/jade',
      { at: [120, -1], size: [58, 62], active: false },
      sprite('', 'ui/mark/plus', { at: [0, 4], size: [40, 40] }),
    ),
  );
