import { nested, part, sprite } from '#engine/prefab';
import { drawBox } from '#shop/summon/drawbox';
import { drawHall } from '#shop/summon/hall';
import { itemsummonview } from '#shop/summon/itemsummonview';
import { colour, paperText } from '#ui/blocks';
import { GATE, moonGate } from '#ui/growth/moongate';
import tablist from '#ui/views/c_uitablist.prefab';

export default () =>
  drawHall(
    'itemsummonview',
    part(itemsummonview),
    [
      moonGate('main'),
      sprite('', 'effect/rays', { at: GATE, size: [420, 420], color: colour.straw, opacity: 120 }),
      sprite('img_show', '', { at: GATE, size: [300, 300] }),
    ],
    nested('tabs_pools', tablist, { at: [0, -42] }),
    paperText('text_about', '', { at: [0, -164], size: [620, 36], fontSize: 26, bold: true }),
    drawBox('box_draws', '抽取奖励', 'locked-box@6', { at: [0, -300] }),
  );
