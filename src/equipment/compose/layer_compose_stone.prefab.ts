import { node, part, sprite } from '#engine/prefab';
import { layer_compose_stone } from '#equipment/compose/layer_compose_stone';
import { changeList } from '#ui/attributes/changelist';
import { changeRow } from '#ui/attributes/changerow';
import { heading, largeGoldButton, paperText } from '#ui/blocks';
import { GATE, moonGate } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';
import { itemIcon } from '#ui/icons/itemicon';
import { goodsGrid, goodsHeight } from '#ui/lists/goodslist';

/** The new gem floats above the gems that it is made of. */
const stage = () =>
  node(
    'node_stage',
    {},
    moonGate('battle'),
    growing(
      'pedestal_target',
      { at: [GATE[0], GATE[1] + 40], light: 0x60d0ff },
      node(
        'node_target',
        {},
        itemIcon('icon_target', { scale: 1.5 }),
        heading('text_name', '', { at: [0, 112], fontSize: 32 }),
      ),
    ),
    sprite('node_waiting', 'portrait/gems@sky', { at: [GATE[0], GATE[1] + 30], size: [210, 210], opacity: 130 }),
    itemIcon('icon_1', { at: [-132, 138] }),
    itemIcon('icon_main', { at: [0, 108], scale: 1.1 }),
    itemIcon('icon_2', { at: [132, 138] }),
  );

export default () =>
  node(
    'layer_compose_stone',
    { with: part(layer_compose_stone) },
    stage(),
    paperText('text_hint', 411203, { at: [0, -144], fontSize: 28 }),
    changeRow('eft_level', { at: [0, -118] }),
    changeList('lv_changes', { at: [0, -170], size: [620, 52] }),
    goodsGrid('lv_gems', { at: [0, -350], size: [600, goodsHeight(2)] }),
    largeGoldButton('btn_confirm', 411204, { at: [0, -560] }),
  );
