import { startentergame } from '#channel/login/startentergame';
import { label, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { colour, goldButton, iconButton, tag } from '#ui/blocks';

export default () =>
  node(
    'startentergame',
    { with: part(startentergame) },
    sprite(
      'btn_qufu',
      'ui/panel/dark',
      { at: [0, -70], size: [500, 84], with: part(Button) },
      tag('node_state', 2, '', { at: [-196, 0] }),
      label('text_qufu', '暂无服务器', {
        at: [-10, 0],
        size: [270, 44],
        align: 'center',
        fontSize: 30,
        color: colour.cream,
      }),
      label('hint', '换区', { at: [186, 0], fontSize: 24, color: colour.straw }),
    ),
    goldButton('btn_start', '', { at: [0, -190], width: 340 }),
    iconButton('btn_return', 'ui/button/back', { at: [-260, -190] }),
  );
