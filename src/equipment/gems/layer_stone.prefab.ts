import { button, scroll } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { gearFacts } from '#equipment/gear/training/gearfacts';
import { pieceStage } from '#equipment/gear/training/piecestage';
import { cell_stoneinfo } from '#equipment/gems/cell_stoneinfo';
import { layer_stone } from '#equipment/gems/layer_stone';
import { paperText, paperTitle, smallJadeButton } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { pxlistview } from '#ui/lists/pxlistview';

const cell = () =>
  node(
    'cell_stoneinfo',
    { size: [620, 108], with: part(cell_stoneinfo) },
    button('btn_socket', { size: [620, 100] }, sprite('', 'ui/row/light', { size: [620, 100] })),
    itemIcon('icon_gem', { at: [-252, 0], scale: 0.84 }),
    paperText('text_name', '', { at: [-188, 20], anchor: [0, 0.5], size: [320, 36], fontSize: 26, bold: true }),
    paperText('text_attribute', '', { at: [-188, -20], anchor: [0, 0.5], size: [320, 30], fontSize: 22 }),
    smallJadeButton('btn_remove', '移除', { at: [228, -2] }),
  );

export default () =>
  node(
    'layer_stone',
    { with: part(layer_stone) },
    pieceStage(gearFacts('facts_piece')),
    paperTitle('text_title_1', 411122, { at: [0, -120] }),
    scroll('lv_sockets', { at: [0, -376], size: [620, 468], as: pxlistview, cell }),
  );
