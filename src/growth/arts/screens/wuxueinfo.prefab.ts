import { node, part, sprite } from '#engine/prefab';
import { artIcon } from '#growth/arts/screens/artparts';
import { wuxueinfo } from '#growth/arts/screens/wuxueinfo';
import { colour, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const section = (name: string, y: number) =>
  node(
    name,
    { at: [0, y] },
    sprite(
      'img_title',
      'ui/title/line',
      { at: [0, 52], size: [440, 36] },
      paperText('txt_title', '', { size: [210, 38], family: 'title', fontSize: 30 }),
    ),
    paperText('text_describe', '', {
      at: [0, -6],
      size: [500, 64],
      fontSize: 24,
      lineHeight: 32,
      overflow: 'wrap',
      color: 0x766244,
    }),
    sprite(
      'img_showother',
      'ui/pill/paper',
      { at: [0, -6], size: [360, 50] },
      paperText('txt_info', '', { size: [330, 34], fontSize: 24, color: colour.cinnabar }),
    ),
  );

export default () =>
  popup(
    'wuxueinfo',
    part(wuxueinfo),
    { height: 520, title: 428008 },
    artIcon([-210, 150], 5, sprite('img_icon', '', { at: [0, 2], size: [60, 60] })),
    paperText('text_name', '', { at: [-144, 150], anchor: [0, 0.5], size: [220, 40], fontSize: 30, bold: true }),
    paperText('txt_lv', '', { at: [240, 150], anchor: [1, 0.5], fontSize: 28, bold: true, color: colour.green }),
    section('node_cur', 20),
    section('node_next', -140),
  );
