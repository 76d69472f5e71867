import { button } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { artIcon, artList, artStage, risingParts } from '#growth/arts/screens/artparts';
import { artSlot } from '#growth/arts/screens/artslot';
import { layer_wuxue_3 } from '#growth/arts/screens/layer_wuxue_3';
import { skillslot } from '#growth/arts/screens/skillslot';
import { wuxue_cell_3 } from '#growth/arts/screens/wuxue_cell_3';
import { nightText, paperText, smallGoldButton } from '#ui/blocks';

const left = { anchor: [0, 0.5], align: 'left' } as const;
const wrapped = { ...left, overflow: 'wrap', fontSize: 20, lineHeight: 26 } as const;

const cell = () =>
  node(
    'wuxue_cell_3',
    { size: [620, 224], with: part(wuxue_cell_3) },
    sprite('', 'ui/row/light', { size: [620, 216] }),
    button(
      'btn_icon',
      { at: [-246, 10], size: [100, 100] },
      artIcon([0, 0], 5, sprite('img_icon', '', { at: [0, 2], size: [60, 60] })),
    ),
    paperText('text_consume', '', { ...left, at: [-184, 46], fontSize: 20 }),
    paperText('text_name', '', { ...left, at: [-184, 80], size: [310, 36], fontSize: 28, bold: true }),
    paperText('text_describe', '', { ...wrapped, at: [-184, 2], size: [310, 52], color: 0x766244 }),
    paperText('text_add', '', { ...wrapped, at: [-184, -62], size: [310, 52] }),
    ...risingParts(-16),
    smallGoldButton('btn_active', 114017, { at: [222, -42] }),
    sprite(
      'img_need',
      'ui/pill/paper',
      { at: [222, 68], size: [150, 56] },
      paperText('text_need', '', { size: [124, 52], fontSize: 20, lineHeight: 24, overflow: 'wrap' }),
    ),
    node('node_eft', { at: [-246, 10] }),
  );

const slotName = (text: string, x: number) => nightText('', text, { at: [x, 92], fontSize: 24, bold: true });

export default () =>
  node(
    'layer_wuxue_3',
    { with: part(layer_wuxue_3) },
    artStage(
      427003,
      node(
        'node_btm',
        {},
        artSlot(part(skillslot, { place: 0 }), [-272, 160], 5, 'btn_equip_1'),
        artSlot(part(skillslot, { place: 1 }), [272, 160], 4, 'btn_equip_2'),
        slotName('左绝技', -272),
        slotName('右绝技', 272),
      ),
    ),
    artList(cell),
  );
