import { node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { s_busticon } from '#shop/draws/s_busticon';
import { nightText } from '#ui/blocks';
import { marks } from '#ui/nodes/marks';

export default () =>
  node(
    's_bustIcon',
    { size: [200, 280], with: part(s_busticon) },
    node('node_light', { scale: 2.3 }),
    node('panel_touch', { size: [200, 280], with: part(Button) }),
    node(
      'node_main',
      {},
      sprite('img_bg', 'ui/card/3', { size: [200, 280] }),
      sprite('img_bust', '', { at: [0, 14], size: [176, 216], active: false }),
      sprite('img_icon', 'icon/uncertainty', { at: [0, 26], size: [132, 132] }),
      sprite('img_fg', 'ui/front/3', { size: [200, 280] }),
      sprite('img_camp', 'ui/camp/1', { at: [-74, 112], size: [44, 44], active: false }),
      sprite(
        'img_quality',
        'ui/tag/3',
        { at: [64, 114], size: [58, 34] },
        nightText('text_quality', '?', { size: [52, 30], fontSize: 20, bold: true }),
      ),
      marks('node_stars', 5, 24, { at: [0, -34], active: false }),
      nightText('text_name', '神秘之物', { at: [0, -104], size: [176, 40], fontSize: 28, bold: true }),
      sprite('img_fragment', 'ui/mark/fragment', { at: [-74, -66], size: [40, 40], active: false }),
      sprite(
        'img_count',
        'ui/pill/dark',
        { at: [48, -66], size: [88, 36], active: false },
        nightText('text_num', '', { size: [76, 32], fontSize: 26, bold: true }),
      ),
      sprite('img_lock', 'ui/mask/cover', { size: [200, 280], active: false }, sprite('', 'ui/mark/lock')),
    ),
    node('node_back', { scale: 1.33 }),
  );
