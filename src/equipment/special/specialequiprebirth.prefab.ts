import { node, part } from '#engine/prefab';
import { specialequiprebirth } from '#equipment/special/specialequiprebirth';
import { emptyText, paperText, paperTitle } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';
import { goodsGrid } from '#ui/lists/goodslist';

export default () =>
  node(
    'specialequiprebirth',
    { with: part(specialequiprebirth) },
    paperText('text_tip', 400329, { at: [0, -122], size: [620, 34], fontSize: 24 }),
    paperTitle('', 203772, { at: [0, -196] }),
    goodsGrid('lv_return', { at: [0, -310] }),
    emptyText('node_nobody', '尚未培养', { at: [0, -340] }),
    node('node_comp', {}, pricedButton('btn_comp', 400328, 'gold', 'price_comp', { at: [0, -560] })),
  );
