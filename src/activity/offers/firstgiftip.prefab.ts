import { firstgiftip } from '#activity/offers/firstgiftip';
import { giftDay } from '#activity/offers/giftday';
import { giverWindow } from '#activity/offers/giver';
import { nested, node, part, sprite } from '#engine/prefab';
import { colour, largeGoldButton, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';
import tablist from '#ui/views/c_uitablist.prefab';

export default () =>
  popup(
    'firstgiftip',
    part(firstgiftip),
    { size: 'large', height: 1120, title: '首充' },
    giverWindow('giver_first', ['首充', '好礼'], [0, 274]),
    nested('tabs_pages', tablist, { at: [-160, -24] }),
    sprite('', 'ui/panel/inner', { at: [0, -188], size: [644, 260] }),
    node('node_days', { at: [0, -188] }, ...[1, 2, 3].map(giftDay)),
    node(
      'node_original',
      { at: [-190, -392] },
      paperText('text_original', '', { fontSize: 30, color: 0x8a7350 }),
      sprite('', 'ui/mask/white', { size: [150, 3], angle: -4, color: colour.cinnabar }),
    ),
    paperText('text_charge', '', { at: [-190, -438], fontSize: 24 }),
    largeGoldButton('btn_charge', '', { at: [118, -412], width: 360 }),
  );
