import '#battle/art/kit';
import { randomskillstip } from '#battle/picks/randomskillstip';
import { skillMedal } from '#battle/picks/skillmedal';
import { grid, row } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { colour, goldButton, heading, nightText } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';

const LEFT = { anchor: [0, 0.5] } as const;

const place = (hollow: string) =>
  node(
    '',
    { size: [218, 112] },
    node(
      'unknown',
      {},
      sprite('', hollow, { at: [-62, 0], size: [84, 84], color: 0x3a5060, opacity: 130 }),
      nightText('', 411634, { at: [-6, 0], ...LEFT, fontSize: 22, color: 0x7d93a0 }),
    ),
    node(
      'known',
      {},
      skillMedal('medal', 92, { at: [-62, 0] }),
      nightText('text_name', '', { at: [-6, 18], ...LEFT, size: [112, 32], fontSize: 25, bold: true }),
      nightText('text_lv', '', { at: [-6, -18], ...LEFT, fontSize: 23, bold: true }),
    ),
  );

/** Six places for skills of a kind. */
const group = (name: string, y: number, title: number, color: number, hollow: string) =>
  sprite(
    '',
    'ui/panel/dark',
    { at: [0, y], size: [694, 312], opacity: 235 },
    heading('', title, { at: [0, 122], fontSize: 34, color }),
    grid(name, { at: [0, -24], size: [660, 0], count: 3 }, ...Array.from({ length: 6 }, () => place(hollow))),
  );

export default () =>
  node(
    'randomskillstip',
    { with: part(randomskillstip) },
    sprite('', 'effect/glow', { at: [0, 80], size: [1000, 1200], color: colour.gold, opacity: 110 }),
    sprite('', 'effect/rays', { at: [0, 80], size: [1100, 1100], color: 0xffd76a, opacity: 110 }),
    heading('', '本场所习', { at: [0, 506], fontSize: 54, color: colour.straw }),
    node(
      'node_damage',
      { at: [0, 446] },
      sprite('', 'ui/pill/dark', { size: [480, 46] }),
      row(
        '',
        { size: [0, 40], spacingX: 14 },
        nightText('', 411639, { fontSize: 24 }),
        nightText('text_value', '', { fontSize: 26, bold: true, color: colour.straw }),
      ),
    ),
    group('node_active', 254, 411635, 0x9ff0dc, 'ui/disc/1'),
    group('node_passive', -76, 411636, 0xdcc4ff, 'ui/plate/1'),
    nightText('text_time', '', { at: [0, -268], fontSize: 26, bold: true }),
    row(
      '',
      { at: [0, -352], size: [0, 108], spacingX: 24 },
      pricedButton('btn_again', 411632, 'jade', 'price_again', { width: 300 }),
      goldButton('btn_go', 411633, { width: 320 }),
    ),
  );
