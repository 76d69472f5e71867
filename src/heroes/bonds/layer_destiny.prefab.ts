import { row, scroll } from '#engine/build';
import { node, part } from '#engine/prefab';
import bond from '#heroes/bonds/cell_jiban.prefab';
import roll from '#heroes/bonds/cell_jiban2.prefab';
import { layer_destiny } from '#heroes/bonds/layer_destiny';
import { emptyText, largeGoldButton, largeJadeButton, paperText, smallJadeButton } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import { pxlistview } from '#ui/lists/pxlistview';

const list = (name: string, cell: typeof bond, height: number) =>
  scroll(name, { as: pxlistview, cell, spacing: 2, at: [0, -194 - height / 2], size: [640, height] });

export default () =>
  node(
    'layer_destiny',
    { with: part(layer_destiny) },
    row(
      'node_pages',
      { at: [0, -126], spacingX: 16 },
      ...[203635, 203636, 203637].map((words) => smallJadeButton('btn_page', words, { width: 170 })),
    ),
    paperText('text_title', '', { at: [0, -176], size: [620, 28], fontSize: 20 }),
    emptyText('text_none', '暂无缘分', { at: [0, -330] }),
    list('lv_bonds', bond, 306),
    list('lv_rolls', roll, 234),
    costList('costs_roll', { at: [0, -470] }),
    largeGoldButton('btn_lock', 203638, { at: [0, -562] }),
    largeJadeButton('btn_random', 203639, { at: [0, -562] }),
    largeGoldButton('btn_save', 116181, { at: [160, -562] }),
  );
