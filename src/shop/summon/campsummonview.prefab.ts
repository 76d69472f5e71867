import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { CAMPS } from '#heroes/hero/camps';
import { campsummonview } from '#shop/summon/campsummonview';
import { cardRow } from '#shop/summon/cardrow';
import { drawHall } from '#shop/summon/hall';
import { heading, paperText } from '#ui/blocks';
import { heroGate } from '#ui/growth/herogate';

const camp = (number: number, quality: number): Node =>
  sprite(
    `camp_${number}`,
    `ui/banner/${quality}`,
    { size: [206, 112], with: part(Button) },
    sprite('imgsel', 'effect/frame', { size: [250, 156] }),
    sprite('', `ui/camp/${number}`, { at: [-54, 0], size: [72, 72] }),
    heading('', CAMPS[number - 1], { at: [40, 0], fontSize: 34 }),
  );

export default () =>
  drawHall(
    'campsummonview',
    part(campsummonview),
    [heroGate('gate_hero', 'main')],
    row('node_camp', { at: [0, -140], spacingX: 14 }, camp(1, 3), camp(2, 2), camp(3, 6)),
    paperText('text_rewardTitle', '', { at: [0, -226], fontSize: 26, bold: true }),
    cardRow('node_item', { at: [0, -346] }),
  );
