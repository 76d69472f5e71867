import { column } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { layer_privilege } from '#shop/vip/layer_privilege';
import { heading, paperText } from '#ui/blocks';
import { GATE } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';
import { pricedButton } from '#ui/icons/pricetag';

const original = (name: string, x: number) => paperText(name, '', { at: [x, -436], fontSize: 22, color: 0x8a6a44 });

export default () =>
  node(
    'layer_privilege',
    { with: part(layer_privilege) },
    node(
      'node_stage',
      {},
      growing(
        'pedestal_card',
        { at: GATE, light: 0xffd070 },
        sprite(
          'img_card',
          'ui/card/5',
          { size: [220, 300], angle: 5 },
          sprite('', 'figure/cut-diamond@purple', { at: [0, 34], size: [150, 150] }),
          heading('', 204031, { at: [0, -96], fontSize: 38 }),
        ),
      ),
    ),
    sprite(
      '',
      'ui/panel/dark',
      { at: [0, -244], size: [624, 264] },
      column('node_benefits', { size: [480, 0], spacingY: 8 }),
    ),
    node(
      'node_offers',
      {},
      pricedButton('btn_month', '30天', 'jade', 'price_month', { at: [-160, -510] }),
      original('text_month', -160),
      pricedButton('btn_forever', 204036, 'gold', 'price_forever', { at: [160, -510] }),
      original('text_forever', 160),
    ),
    sprite('node_state', 'ui/band', { at: [0, -480], size: [480, 90] }, heading('text_state', '', { fontSize: 32 })),
  );
