import { node, part } from '#engine/prefab';
import { artList, artStage } from '#growth/arts/artparts';
import { artRow } from '#growth/arts/artrow';
import { layer_wuxue_2 } from '#growth/arts/layer_wuxue_2';
import { wuxue_cell_2 } from '#growth/arts/wuxue_cell_2';

export default () =>
  node(
    'layer_wuxue_2',
    { with: part(layer_wuxue_2) },
    artStage(427002),
    artList(() => artRow('wuxue_cell_2', part(wuxue_cell_2), 3)),
  );
