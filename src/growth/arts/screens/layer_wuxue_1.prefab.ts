import { grid } from '#engine/build';
import { node, part } from '#engine/prefab';
import { artList, artStage, plate } from '#growth/arts/screens/artparts';
import { artRow } from '#growth/arts/screens/artrow';
import { layer_wuxue_1 } from '#growth/arts/screens/layer_wuxue_1';
import { wuxue_cell_1 } from '#growth/arts/screens/wuxue_cell_1';
import { nightText } from '#ui/blocks';

const line = () => nightText('text_add', '', { size: [200, 32], fontSize: 24, bold: true });

export default () =>
  node(
    'layer_wuxue_1',
    { with: part(layer_wuxue_1) },
    artStage(
      '心法属性',
      plate(
        grid('node_addLayout', { at: [0, -8], size: [430, 0], count: 2, spacingX: 10 }, line(), line(), line(), line()),
      ),
    ),
    artList(() => artRow('wuxue_cell_1', part(wuxue_cell_1), 4)),
  );
