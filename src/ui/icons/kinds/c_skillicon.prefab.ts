import { label, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { colour } from '#ui/blocks';
import { c_skillicon } from '#ui/icons/kinds/c_skillicon';
import { marks } from '#ui/nodes/marks';

export default () =>
  node(
    'c_skillicon',
    { size: [96, 96], with: [part(Button), part(c_skillicon)] },
    sprite('img_frame', 'ui/disc/3', { size: [96, 96] }),
    sprite('img_icon', 'icon/spell-book', { size: [78, 78] }),
    sprite(
      'img_type',
      'ui/tag/3',
      { at: [30, 34], size: [34, 28] },
      label('text_type', '', { size: [28, 26], fontSize: 20, bold: true, color: colour.cream }),
    ),
    marks('node_stars', 5, 18, { at: [0, -38] }),
  );
