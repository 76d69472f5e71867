import { column, scroll } from '#engine/build';
import { node, part } from '#engine/prefab';
import { faqidrawprobtips } from '#growth/instruments/draws/faqidrawprobtips';
import { iconButton, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'faqidrawprobtips',
    part(faqidrawprobtips),
    { size: 'large', height: 1020, title: 433035 },
    scroll('sv_groups', { at: [0, 20], size: [620, 840] }, column('content', { spacingY: 8, top: 4, bottom: 8 })),
    node(
      'node_lv',
      { at: [0, -450] },
      paperText('', 433010, { at: [-10, 0], anchor: [1, 0.5], fontSize: 28 }),
      paperText('txt_lv', '', { at: [0, 0], anchor: [0, 0.5], fontSize: 32, bold: true }),
      iconButton('btn_left', 'ui/arrow/left', { at: [-240, 0], size: [80, 80] }),
      iconButton('btn_right', 'ui/arrow/right', { at: [240, 0], size: [80, 80] }),
    ),
  );
