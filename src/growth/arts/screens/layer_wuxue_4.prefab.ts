import { button, row } from '#engine/build';
import { label, node, part, sprite } from '#engine/prefab';
import { artIcon, artList, artStage, plate } from '#growth/arts/screens/artparts';
import { layer_wuxue_4 } from '#growth/arts/screens/layer_wuxue_4';
import { wuxue_cell_4 } from '#growth/arts/screens/wuxue_cell_4';
import { colour, nightText, paperText, smallGoldButton } from '#ui/blocks';

const left = { anchor: [0, 0.5], align: 'left' } as const;
const wrapped = { ...left, overflow: 'wrap', fontSize: 20, lineHeight: 26 } as const;

const need = () =>
  button(
    'node_need',
    { size: [80, 84] },
    sprite('img_disc', 'ui/disc/5', { at: [0, 6], size: [72, 72] }),
    sprite('img_icon', '', { at: [0, 8], size: [46, 46] }),
    sprite(
      'img_lv',
      'ui/tag/5',
      { at: [0, -30], size: [56, 26] },
      label('text_lv', '', { size: [50, 24], fontSize: 20, bold: true, color: colour.cream }),
    ),
  );

const cell = () =>
  node(
    'wuxue_cell_4',
    { size: [620, 264], with: part(wuxue_cell_4) },
    sprite('', 'ui/row/light', { size: [620, 256] }),
    artIcon([-246, 52], 6, sprite('img_icon', '', { at: [0, 2], size: [60, 60] })),
    paperText('text_consume', '', { at: [290, 96], anchor: [1, 0.5], fontSize: 20 }),
    paperText('text_name', '', { ...left, at: [-184, 96], size: [310, 36], fontSize: 28, bold: true }),
    paperText('text_describe', '', { ...wrapped, at: [-184, 48], size: [470, 52], color: 0x766244 }),
    paperText('text_addtitle', '激活加成', { ...left, at: [-184, -10], fontSize: 20, bold: true }),
    paperText('text_add', '', { ...wrapped, at: [-90, -10], size: [380, 52] }),
    paperText('text_needtitle', '所需绝技', { at: [-246, -80], fontSize: 22, bold: true }),
    row('node_needLayout', { at: [-54, -80], spacingX: 12 }, need(), need(), need()),
    smallGoldButton('btn_activated', 114017, { at: [222, -78] }),
    sprite(
      'img_activated',
      'ui/pill/paper',
      { at: [222, -78], size: [150, 46] },
      paperText('', '已激活', { fontSize: 24, bold: true, color: colour.green }),
    ),
    node('node_eft', { at: [-246, 44] }),
  );

export default () =>
  node(
    'layer_wuxue_4',
    { with: part(layer_wuxue_4) },
    artStage(
      427004,
      plate(nightText('', '神功等级取决于所需绝技的平均等级', { at: [0, -10], size: [430, 34], fontSize: 24 })),
    ),
    artList(cell),
  );
