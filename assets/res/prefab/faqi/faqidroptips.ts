import '#engine/art/instruments';
import { toggle } from '#engine/build';
import type { Node } from '#engine/node';
import { label, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { faqidroptips } from '#growth/draws/faqidroptips';
import { poolLevel } from '#growth/draws/poollevel';
import { relicSheet } from '#growth/instruments/relicsheet';
import { colour, nightText } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';
import { onPaper } from '#ui/views/tabview';

const box = (name: string, words: number, x: number): Node =>
  toggle(
    name,
    { at: [x, -588], size: [230, 64] },
    sprite('', 'ui/check/off', { at: [-84, 0], size: [46, 46] }),
    sprite('mark', 'ui/check/on', { at: [-84, 0], size: [46, 46] }),
    nightText('', words, { at: [-50, 0], anchor: [0, 0.5], fontSize: 25, bold: true }),
  );

export default () =>
  node(
    'faqidroptips',
    { with: part(faqidroptips) },
    sprite('', 'ui/scene/splash', { at: [0, -78], size: [1190, 1984], color: 0x435468 }),
    sprite('', 'effect/fountain', { at: [0, 210], size: [1080, 1740] }),
    sprite('', 'effect/pillar', { at: [0, 210], size: [210, 900], color: 0xffd9f2, opacity: 150 }),
    node('node_chest', { at: [0, -330] }),
    node('node_drops'),
    relicSheet('sheet_one', { at: [0, 190] }),
    node(
      'node_told',
      {},
      nightText('txt_about', '', { at: [0, -32], size: [660, 34], fontSize: 24 }),
      nightText('txt_turned', '', { at: [0, -74], fontSize: 26, bold: true, color: colour.straw }),
    ),
    sprite('', 'ui/mask/light', { at: [0, 560], size: [660, 200] }),
    sprite('', 'ui/title/ribbon', { at: [0, 556], size: [440, 88] }),
    label('', 411630, { at: [0, 558], size: [330, 48], family: 'title', fontSize: 36, color: colour.cream }),
    onPaper(
      'node_foot',
      poolLevel('level_pool', { at: [0, -380] }),
      sprite(
        'btn_close',
        'ui/button/jade',
        { at: [-170, -480], size: [290, 108], with: part(Button) },
        label('', '点击关闭', { at: [0, 5], fontSize: 30, bold: true, color: colour.onJade }),
      ),
      pricedButton('btn_again', '', 'gold', 'price_again', { at: [170, -480], width: 310 }),
      box('check_auto', 433030, -170),
      box('check_skip', 411818, 170),
    ),
  );
