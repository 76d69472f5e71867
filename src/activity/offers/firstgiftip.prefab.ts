import { firstgiftip } from '#activity/offers/firstgiftip';
import { giftDay } from '#activity/offers/giftday';
import { Clip } from '#engine/picture/clip';
import { nested, node, part, sprite } from '#engine/prefab';
import { hero } from '#main/rolemodel/rolemodel';
import { colour, heading, largeGoldButton, nightText, paperText } from '#ui/blocks';
import { lantern } from '#ui/growth/moongate';
import { popup } from '#ui/popups/popup';
import tablist from '#ui/views/c_uitablist.prefab';

const [WIDTH, HEIGHT] = [640, 500];

/** Who brings the gifts, before an evening sky. */
const window = () =>
  node(
    'node_view',
    { at: [0, 274], size: [WIDTH, HEIGHT], with: part(Clip) },
    sprite('', 'ui/scene/login', { at: [126, -96], scale: 1.24 }),
    sprite('', 'effect/rays', { at: [150, 20], size: [800, 800], color: colour.straw, opacity: 130 }),
    lantern(-66, 226, 0.9),
    lantern(-278, 240, 0.6),
    hero('node_hero', { at: [150, -216], scale: 1.1 }),
    heading('', '首充', { at: [-290, 130], anchor: [0, 0.5], fontSize: 84, color: colour.straw }),
    heading('', '好礼', { at: [-290, 38], anchor: [0, 0.5], fontSize: 84, color: colour.straw }),
    sprite('', 'ui/tag/7', { at: [-206, -42], size: [172, 44] }),
    nightText('text_best', '', { at: [-206, -41], size: [156, 34], fontSize: 27, bold: true }),
  );

export default () =>
  popup(
    'firstgiftip',
    part(firstgiftip),
    { size: 'large', height: 1120, title: '首充' },
    window(),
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
