import { pictures } from '#activity/themes/pictures';
import { themecall } from '#activity/themes/themecall';
import { Widget } from '#engine/layout/widget';
import { label, node, part, sprite } from '#engine/prefab';
import { drawButton } from '#shop/draws/drawbutton';
import { colour, helpButton, paperTitle } from '#ui/blocks';
import { growing } from '#ui/growth/pedestal';
import { clockPill } from '#ui/rewards/clock';
import { goodsShelf } from '#ui/rewards/goodsshelf';

/** Six prizes side by side. */
const [ICON, STEP] = [92, 104];

const purse = () =>
  sprite(
    '',
    'ui/pill/dark',
    { at: [222, 184], size: [170, 46] },
    sprite('img_item', '', { at: [-54, 0], size: [46, 46] }),
    label('text_item', '', { at: [18, 0], size: [100, 34], fontSize: 27, bold: true, color: colour.cream }),
  );

export default () =>
  node(
    'themecall',
    { size: [720, 806], with: [part(themecall), part(Widget, { top: 0, bottom: 0 })] },
    clockPill('clock_time', { at: [-164, 0], width: 320, with: part(Widget, { to: 'screen', top: 269 }) }),
    sprite(
      'node_stage',
      'ui/podium/night',
      { size: [648, 440], with: part(Widget, { top: 22 }) },
      growing('pedestal_chest', { at: [0, 30], light: 0xffc06a }, sprite('', pictures.map, { size: [480, 331] })),
      purse(),
      helpButton([-288, 184], 52),
    ),
    node(
      'node_prizes',
      { size: [648, 194], with: part(Widget, { top: 462, bottom: 150 }) },
      paperTitle('', '可寻之物', { at: [0, 58] }),
      goodsShelf('goods_prizes', { at: [-2.5 * STEP, -26], size: ICON, step: STEP, columns: 6 }),
    ),
    node(
      'node_foot',
      { size: [720, 130], with: part(Widget, { bottom: 20 }) },
      drawButton('draw_one', false, 204176, { at: [-165, 0], width: 310 }),
      drawButton('draw_ten', true, 204176, { at: [165, 0], width: 310 }),
    ),
  );
