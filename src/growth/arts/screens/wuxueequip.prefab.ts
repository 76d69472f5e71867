import { scroll } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { artIcon } from '#growth/arts/screens/artparts';
import { skillcell, wuxueequip } from '#growth/arts/screens/wuxueequip';
import { colour, goldButton, jadeButton, paperText, tag } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

const left = { anchor: [0, 0.5], align: 'left' } as const;

const cell = () =>
  node(
    'skillcell',
    { size: [600, 152], with: [part(Button, { zoom: 1 }), part(skillcell)] },
    sprite('img_row', 'ui/row/light', { size: [600, 144] }),
    artIcon([-238, 0], 5, sprite('img_icon', '', { at: [0, 2], size: [60, 60] })),
    tag('img_shen', 6, '神', { at: [-274, 36], size: [34, 32], fontSize: 22 }),
    paperText('text_consume', '', { ...left, at: [-174, 10], fontSize: 20 }),
    paperText('text_name', '', { ...left, at: [-174, 44], size: [300, 36], fontSize: 28, bold: true }),
    paperText('text_describe', '', {
      ...left,
      at: [-174, -34],
      size: [460, 52],
      fontSize: 20,
      lineHeight: 26,
      overflow: 'wrap',
      color: 0x766244,
    }),
    sprite(
      'img_0032',
      'ui/pill/paper',
      { at: [228, 34], size: [108, 40] },
      paperText('text_start', '', { size: [92, 30], fontSize: 22, bold: true, color: colour.green }),
    ),
  );

export default () =>
  popup(
    'wuxueequip',
    part(wuxueequip),
    { size: 'large', height: 860, title: '选择技能' },
    scroll('lv_scroll', { at: [0, 44], size: [610, 660], as: pxlistview, cell }),
    paperText('text_tips', '当前无技能可选择', { at: [0, 60], fontSize: 28 }),
    goldButton('btn_select', '装备', { at: [0, -354], width: 240 }),
    jadeButton('btn_unequip', '卸下', { at: [0, -354], width: 240 }),
  );
