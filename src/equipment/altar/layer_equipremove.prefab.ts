import { scroll } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { choiceButton } from '#equipment/altar/choicebutton';
import { layer_equipremove, removecell } from '#equipment/altar/layer_equipremove';
import { betterMark } from '#equipment/gear/bettermark';
import { largeGoldButton, paperText } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { goodsStrip } from '#ui/lists/goodslist';
import { pxlistview } from '#ui/lists/pxlistview';

const cell = () =>
  node(
    'removecell',
    { size: [124, 116], with: part(removecell) },
    itemIcon('icon_piece'),
    sprite('node_chosen', 'ui/check/on', { at: [38, 36], size: [42, 42] }),
    betterMark('node_better'),
  );

export default () =>
  node(
    'layer_equipremove',
    { with: part(layer_equipremove) },
    scroll('lv_pieces', { at: [0, -282], size: [620, 254], as: pxlistview, cell, columns: 5 }),
    paperText('text_tip', '', { at: [0, -470], fontSize: 26 }),
    node(
      'node_get',
      {},
      sprite('', 'ui/line/thin', { at: [0, -414], size: [620, 2] }),
      goodsStrip('lv_get', { at: [0, -474], scale: 0.84 }),
    ),
    paperText('text_ext', '', { at: [0, -536], fontSize: 20 }),
    largeGoldButton('btn_confirm', 411505, { at: [0, -588], width: 260 }),
    choiceButton('choice_grade', { at: [-156, -118] }),
    choiceButton('choice_quality', { at: [156, -118] }),
  );
