import { blessingtip } from '#activity/blessing/blessingtip';
import { button } from '#engine/build';
import { label, node, part, sprite } from '#engine/prefab';
import { colour, helpButton, iconButton, nightText } from '#ui/blocks';
import { softSides } from '#ui/nodes/softsides';
import { clockPill } from '#ui/rewards/clock';

const cost = () =>
  node(
    'node_cost',
    { at: [0, -478] },
    sprite(
      '',
      'ui/pill/dark',
      { size: [236, 54] },
      sprite('img_item', '', { at: [-78, 0], size: [46, 46] }),
      label('text_num', '', { at: [20, 0], size: [140, 36], fontSize: 28, bold: true }),
    ),
    nightText('text_cost', '', { at: [0, -50], fontSize: 22 }),
  );

export default () =>
  node(
    'blessingtip',
    { with: part(blessingtip) },
    sprite('img_sky', 'ui/scene/splash', { size: [1300, 2168], color: 0x9fb3c5 }),
    softSides(),
    node('node_floors', { at: [0, -205] }),
    cost(),
    sprite('', 'ui/title/ribbon', { at: [0, 572], size: [380, 88] }),
    label('text_title', '', { at: [0, 574], size: [260, 48], family: 'title', fontSize: 38, color: colour.cream }),
    helpButton([-304, 572], 68),
    iconButton('btn_close', 'ui/button/close', { at: [304, 572] }),
    clockPill('clock_time', { at: [0, 498] }),
    button('btn_skip', { size: [1600, 2400], zoom: 1, active: false }),
  );
