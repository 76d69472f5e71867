import { node, part } from '#engine/prefab';
import { artList, artStage } from '#growth/arts/screens/artparts';
import { artRow } from '#growth/arts/screens/artrow';
import { layer_wuxue_2 } from '#growth/arts/screens/layer_wuxue_2';
import { wuxue_cell_2 } from '#growth/arts/screens/wuxue_cell_2';

export default () =>
  node(
    'layer_wuxue_2',
    { with: part(layer_wuxue_2) },
    artStage(427002),
    artList(() => artRow('wuxue_cell_2', part(wuxue_cell_2), 3)),
  );
