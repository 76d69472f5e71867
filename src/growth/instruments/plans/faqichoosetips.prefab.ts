import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { faqichoosetips } from '#growth/instruments/plans/faqichoosetips';
import { colour, goldButton, jadeButton, paperText, sheet } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'faqichoosetips',
    part(faqichoosetips),
    { size: 'large', height: 800, title: '选择法器' },
    scroll('lv_cell', { as: pxlistview, at: [0, 110], size: [632, 456] }),
    sheet(
      '',
      [600, 140],
      { at: [0, -200] },
      paperText('txt_name', '', { at: [0, 46], fontSize: 24, bold: true, color: colour.cinnabar }),
      paperText('txt_desc', '', {
        at: [0, 26],
        anchor: [0.5, 1],
        size: [560, 0],
        overflow: 'wrap',
        align: 'left',
        fontSize: 24,
        lineHeight: 34,
      }),
    ),
    goldButton('btn_choose', '', { at: [0, -330], width: 240 }),
    jadeButton('btn_down', 410233, { at: [0, -330], width: 240 }),
  );
