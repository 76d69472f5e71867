import { nested, part } from '#engine/prefab';
import { cardRow } from '#shop/summon/cardrow';
import { drawBox } from '#shop/summon/drawbox';
import { drawHall } from '#shop/summon/hall';
import { summonview } from '#shop/summon/summonview';
import { colour, paperText } from '#ui/blocks';
import { heroGate } from '#ui/growth/herogate';
import tablist from '#ui/views/c_uitablist.prefab';

export default () =>
  drawHall(
    'summonview',
    part(summonview),
    [heroGate('gate_heroes', 'main')],
    nested('tabs_pools', tablist, { at: [0, -42] }),
    paperText('text_special', '', { at: [0, -104], fontSize: 26, bold: true }),
    cardRow('node_special', { at: [0, -216] }),
    drawBox('box_score', '招募积分', 'casket@5', { at: [0, -372] }),
    paperText('text_time', '', { at: [-165, -590], fontSize: 24, bold: true, color: colour.green }),
  );
