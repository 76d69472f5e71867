import { rotatingCardCell } from '#activity/cards/rotatingcardcell';
import { rotatingcardtip } from '#activity/cards/rotatingcardtip';
import { button } from '#engine/build';
import { label, node, part, sprite } from '#engine/prefab';
import { colour, iconButton, largeGoldButton, nightText } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';
import { softSides } from '#ui/nodes/softsides';
import { clockPill } from '#ui/rewards/clock';

/** Two rows of three. */
const cards = Array.from(
  { length: 6 },
  (_, i) => [`node_${i + 1}`, [219 * ((i % 3) - 1), i < 3 ? 147 : -147]] as const,
);

export default () =>
  node(
    'rotatingcardtip',
    { with: part(rotatingcardtip) },
    sprite('', 'ui/scene/splash', { size: [1190, 1984], color: 0x8fa3b5, opacity: 240 }),
    softSides(),
    sprite('', 'effect/glow', { at: [0, 60], size: [1100, 1200], color: colour.teal, opacity: 120 }),
    sprite('', 'ui/title/ribbon', { at: [0, 530], size: [380, 88] }),
    label('text_title', '', { at: [0, 532], size: [260, 48], family: 'title', fontSize: 38, color: colour.cream }),
    iconButton('btn_close', 'ui/button/close', { at: [304, 530] }),
    clockPill('clock_time', { at: [0, 448] }),
    node('node_card', { at: [0, 92] }, ...cards.map(([name, at]) => rotatingCardCell(name, at))),
    node(
      'node_show',
      { at: [0, 92], active: false },
      sprite('', 'effect/rays', { size: [1000, 1000], color: colour.straw, opacity: 190 }),
      sprite('', 'effect/glow', { size: [800, 800], color: colour.gold }),
      node('node_hero', { at: [0, -290] }),
    ),
    nightText('', 204366, { at: [0, -284], size: [600, 70], overflow: 'wrap', fontSize: 23 }),
    pricedButton('btn_start', 204367, 'gold', 'price_ticket', { at: [0, -410], width: 320 }),
    largeGoldButton('btn_exchange', 108006, { at: [0, -410] }),
    button('btn_skip', { size: [1600, 2400], zoom: 1, active: false }),
  );
