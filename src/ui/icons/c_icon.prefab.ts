import type { Node } from '#engine/node';
import { node, part, richtext, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { colour, thinOutline } from '#ui/blocks';
import { c_icon } from '#ui/icons/c_icon';

/** For `c_icon` and derived classes. */
export const iconTree = (name: string, component: c_icon): Node =>
  node(
    name,
    { size: [96, 96], with: [part(Button), component] },
    sprite('img_bg', 'ui/ground/1'),
    sprite('img_icon', '', { size: [96, 96] }),
    sprite('img_fg', 'ui/frame/1', { active: false }),
    node('node_eft'),
    node('node_parts'),
    sprite(
      'img_count',
      'ui/mask/foot',
      { active: false },
      richtext('text_count', '', {
        at: [43, -29],
        anchor: [1, 0.5],
        size: [88, 30],
        fontSize: 24,
        bold: true,
        color: colour.cream,
        outline: thinOutline,
      }),
    ),
  );

export default () => iconTree('c_icon', part(c_icon));
