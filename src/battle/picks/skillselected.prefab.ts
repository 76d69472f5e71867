import '#battle/art/kit';
import { skillCard } from '#battle/picks/skillcard';
import { skillMedal } from '#battle/picks/skillmedal';
import { skillselected } from '#battle/picks/skillselected';
import { button, row, toggle } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { adButton } from '#main/adverts/adbutton';
import { colour, heading, nightText } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';

/** Six places for what the hero has learnt. */
const owned = (name: string, y: number, title: number, color: number, hollow: string) => [
  nightText('', title, { at: [-306, y], fontSize: 24, bold: true, color }),
  row(
    name,
    { at: [26, y], size: [0, 80], spacingX: 18 },
    ...Array.from({ length: 6 }, () =>
      node(
        '',
        { size: [80, 80] },
        sprite('', hollow, { size: [74, 74], color: 0x3a5060, opacity: 130 }),
        skillMedal('medal', 78),
      ),
    ),
  ),
];

export default () =>
  node(
    'skillselected',
    { with: part(skillselected) },
    sprite('', 'effect/glow', { at: [0, 110], size: [900, 1000], color: colour.gold, opacity: 110 }),
    sprite('', 'effect/rays', { at: [0, 160], size: [900, 900], color: 0xffd76a, opacity: 120 }),
    heading('', '升级！选一项技能', { at: [0, 400], fontSize: 46, color: colour.straw }),
    node(
      'node_layout',
      { at: [0, 100] },
      ...[-1, 0, 1].map((i) => skillCard(`node_skill_${i + 2}`, { at: [234 * i, 0] })),
    ),
    row(
      '',
      { at: [0, -222], size: [0, 108], spacingX: 12 },
      pricedButton('btn_refresh', 411632, 'jade', 'price_refresh', { width: 322 }),
      adButton('ad_refresh', 4, { width: 322 }),
    ),
    toggle(
      'check_auto',
      { at: [-216, -326], size: [240, 80] },
      sprite('', 'ui/check/off', { at: [-92, 0] }),
      sprite('mark', 'ui/check/on', { at: [-92, 0] }),
      nightText('', '自动选择', { at: [-58, 0], anchor: [0, 0.5], fontSize: 28, bold: true }),
    ),
    button(
      'btn_now',
      { at: [136, -326], size: [400, 80] },
      sprite('', 'ui/pill/dark', { size: [370, 60] }),
      row(
        '',
        { size: [0, 44], spacingX: 6 },
        nightText('text_time', '', { fontSize: 34, bold: true, color: colour.straw }),
        nightText('', '后自动完成选择', { fontSize: 24 }),
        sprite('', 'ui/arrow/right', { size: [28, 28] }),
      ),
    ),
    sprite('', 'ui/panel/dark', { at: [0, -484], size: [700, 216], opacity: 215 }),
    ...owned('node_active', -434, 411635, 0x9ff0dc, 'ui/disc/1'),
    ...owned('node_passive', -532, 411636, 0xdcc4ff, 'ui/plate/1'),
  );
