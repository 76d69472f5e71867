import { column } from '#engine/build';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { artifactuplvtip } from '#growth/souls/screens/artifactuplvtip';
import { changeRow } from '#ui/attributes/changerow';
import { colour, largeGoldButton, paperText, paperTitle, tag } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import { itemIcon } from '#ui/icons/itemicon';
import { popup } from '#ui/popups/popup';

const line = (): Node =>
  sprite('', 'ui/row/light', { size: [440, 46] }, paperText('text_line', '', { size: [400, 32], fontSize: 23 }));

export default () =>
  popup(
    'artifactuplvtip',
    part(artifactuplvtip),
    { size: 'large', height: 820, title: '战魂强化' },
    itemIcon('icon_soul', { at: [0, 290] }),
    tag('img_state', 7, 204061, { at: [110, 320], size: [92, 34] }),
    paperText('text_name', '', { at: [0, 218], size: [300, 36], family: 'title', fontSize: 30 }),
    paperText('text_lv', '', { at: [110, 276], fontSize: 26, bold: true }),
    changeRow('eft_main', { at: [0, 160] }),
    paperTitle('', 204057, { at: [0, 108] }),
    column('node_minor', { at: [0, -18], spacingY: 6 }, line(), line(), line(), line()),
    node(
      'node_cost',
      {},
      costList('costs_step', { at: [0, -186] }),
      largeGoldButton('btn_up', 203643, { at: [0, -300] }),
    ),
    paperText('text_max', 204062, { at: [0, -240], family: 'title', fontSize: 34, color: colour.cinnabar }),
  );
