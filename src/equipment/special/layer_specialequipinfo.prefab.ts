import { column } from '#engine/build';
import { node, part } from '#engine/prefab';
import { RATES } from '#equipment/special/effects';
import { layer_specialequipinfo } from '#equipment/special/layer_specialequipinfo';
import { changeRow } from '#ui/attributes/changerow';
import { paperText, paperTitle } from '#ui/blocks';

export default () =>
  node(
    'layer_specialequipinfo',
    { with: part(layer_specialequipinfo) },
    paperTitle('', 400323, { at: [0, -118] }),
    column('node_attr', { at: [0, -250] }, ...Object.keys(RATES).map((id) => changeRow(`eft_${id}`))),
    paperText('', '剑的属性在自动战斗中生效', { at: [0, -390], fontSize: 24, bold: true }),
    paperTitle('', 400325, { at: [0, -452] }),
    paperText('text_desc', '', { at: [0, -520], size: [600, 80], overflow: 'wrap', fontSize: 25 }),
  );
