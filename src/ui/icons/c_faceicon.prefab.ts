import { label, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { colour } from '#ui/blocks';
import { c_faceicon } from '#ui/icons/c_faceicon';

export default () =>
  node(
    'c_faceicon',
    { size: [112, 112], with: [part(Button), part(c_faceicon)] },
    sprite('img_bg', 'ui/disc/4'),
    sprite('img_icon', 'icon/headshot/role_107', { at: [0, 1], size: [88, 88] }),
    sprite('img_frame', 'ui/ring/1'),
    sprite(
      'node_lv',
      'ui/pill/dark',
      { at: [0, -46], size: [76, 28], active: false },
      label('text_lv', '', { size: [66, 26], fontSize: 20, bold: true, color: colour.cream }),
    ),
  );
