import { button, row, scroll } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { catchNotice } from '#growth/beasts/bag/catchnotice';
import { contentcatch } from '#growth/beasts/bag/contentcatch';
import {
  colour,
  footButtons,
  heading,
  largeGoldButton,
  largeJadeButton,
  nightText,
  paperText,
  paperTitle,
  smallJadeButton,
} from '#ui/blocks';
import { GATE } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';
import { itemIcon } from '#ui/icons/itemicon';
import { pxlistview } from '#ui/lists/pxlistview';

/** The beast that new players are promised, and the text about it. */
const promise = () =>
  node(
    'node_newplayer',
    {},
    button('btn_promised', { at: [230, 190], size: [200, 220] }, node('node_spine', { at: [0, -90], scale: 0.6 })),
    sprite(
      '',
      'ui/title/ribbon',
      { at: [0, 44], size: [520, 76] },
      row(
        '',
        { size: [0, 40], spacingX: 8 },
        nightText('txt_desc_1', 423011, { fontSize: 26 }),
        nightText('txt_num', '', { fontSize: 36, bold: true, color: colour.straw }),
        nightText('txt_desc_2', 423012, { fontSize: 26 }),
        nightText('txt_desc_3', 423013, { fontSize: 26 }),
        nightText('txt_showname', '', { fontSize: 28, bold: true, color: colour.straw }),
      ),
    ),
  );

export default () =>
  node(
    'contentcatch',
    { with: part(contentcatch) },
    node(
      'node_stage',
      {},
      growing(
        'pedestal_cage',
        { at: GATE, light: 0xfff0c0 },
        sprite('img_cage', 'portrait/bird-cage@gold', { size: [300, 300] }),
      ),
      promise(),
      smallJadeButton('btn_odds', 433020, { at: [-278, 124], width: 136 }),
      sprite(
        'node_namebg',
        'ui/title/ribbon',
        { at: [0, 44], size: [300, 80] },
        heading('txt_name', 410208, { at: [0, 1], fontSize: 36, color: colour.straw }),
      ),
    ),
    paperTitle('txt_title', 410209, { at: [0, -118] }),
    scroll('lv_list', { at: [0, -252], size: [620, 214], as: pxlistview, cell: catchNotice }),
    paperText('node_empty', '还没有人捕捉到宠物', { at: [0, -252], fontSize: 24, opacity: 170 }),
    itemIcon('icon_cage', { at: [-258, -430], scale: 0.8 }),
    paperText('txt_showNum', '', { at: [-206, -430], anchor: [0, 0.5], size: [240, 36], fontSize: 26, bold: true }),
    paperText('txt_timetip', '', { at: [296, -430], anchor: [1, 0.5], size: [270, 36], fontSize: 26, bold: true }),
    footButtons(
      'node_buttons',
      { at: [0, -560] },
      largeJadeButton('btn_catch_1', 410210),
      largeGoldButton('btn_catch_2', 410211),
    ),
  );
