import { node, part } from '#engine/prefab';
import { layer_otherremove } from '#equipment/altar/layer_otherremove';
import { paperText } from '#ui/blocks';
import { goodsGrid } from '#ui/lists/goodslist';

export default () =>
  node(
    'layer_otherremove',
    { with: part(layer_otherremove) },
    paperText('text_tip', 411514, { at: [0, -120], fontSize: 24 }),
    goodsGrid('lv_items', { at: [0, -384], size: [600, 468] }),
  );
