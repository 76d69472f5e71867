/*
 * Builds the privilege page: a tilted card on a lit pedestal, a dark panel of benefits, and two
 * offers, one for 30 days and one for good. The benefits column is empty here and is filled at run
 * time.
 */
import { column } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { cardOffer } from '#shop/vip/cardoffer';
import { layer_privilege } from '#shop/vip/layer_privilege';
import { heading } from '#ui/blocks';
import { GATE } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';

/**
 * The column is anchored at its top, 22 below the panel's upper edge, so added lines run downward.
 * node_state shares the strip of the two offers and comes after them, so it covers part of both
 * whenever it shows.
 */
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
      { at: [0, -230], size: [624, 236] },
      column('node_benefits', { at: [0, 96], anchor: [0.5, 1], size: [480, 0], spacingY: 8 }),
    ),
    node(
      'node_offers',
      {},
      cardOffer('offer_month', 'jade', '30天', { at: [-162, -500] }),
      cardOffer('offer_forever', 'gold', '永久', { at: [162, -500] }),
    ),
    sprite('node_state', 'ui/band', { at: [0, -490], size: [480, 90] }, heading('text_state', '', { fontSize: 32 })),
  );
