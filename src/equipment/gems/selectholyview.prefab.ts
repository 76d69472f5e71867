import { scroll } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { selectholycell } from '#equipment/gems/selectholycell';
import { selectholyview } from '#equipment/gems/selectholyview';
import { colour, emptyText, goldButton, paperText, smallGoldButton, smallJadeButton } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

const cell = () =>
  node(
    'selectholycell',
    { size: [600, 116], with: part(selectholycell) },
    sprite('', 'ui/row/light', { size: [600, 108] }),
    itemIcon('icon_gem', { at: [-240, 0], scale: 0.88 }),
    paperText('text_name', '', { at: [-176, 22], anchor: [0, 0.5], size: [290, 36], fontSize: 26, bold: true }),
    paperText('text_attribute', '', { at: [-176, -22], anchor: [0, 0.5], size: [290, 32], fontSize: 22 }),
    paperText('node_set', '已镶嵌', { at: [216, 0], fontSize: 26, bold: true, color: colour.green }),
    smallGoldButton('btn_wear', 101262, { at: [216, -2] }),
    smallJadeButton('btn_replace', 101215, { at: [216, -2] }),
  );

export default () =>
  popup(
    'selectholyview',
    part(selectholyview),
    { size: 'large', height: 760, title: 411202 },
    scroll('lv_gems', { at: [0, -14], size: [610, 660], as: pxlistview, cell }),
    node(
      'node_empty',
      {},
      emptyText('text_empty', 411161, { at: [0, 126] }),
      goldButton('btn_go', 411162, { at: [0, -40] }),
    ),
  );
