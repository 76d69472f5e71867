import { dayButton } from '#activity/sevenday/sevendaybtn';
import { sevendayview } from '#activity/sevenday/sevendayview';
import { scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import type { Prefab } from '#engine/prefab';
import { nested, node, part, sprite } from '#engine/prefab';
import { colour, heading, nightText, stretched } from '#ui/blocks';
import { progressBoxes } from '#ui/boxes/progressboxes';
import { lantern } from '#ui/growth/moongate';
import { pxlistview } from '#ui/lists/pxlistview';
import { clockPill } from '#ui/rewards/clock';
import { packRow } from '#ui/rewards/packrow';
import { progressRow } from '#ui/rewards/progressrow';
import { GAP } from '#ui/rewards/rewardcell';
import tablist from '#ui/views/c_uitablist.prefab';
import { topBar } from '#ui/views/topbar';

/** Distance from the upper edge of the screen to the paper. */
const PAPER = 571;

const list = (name: string, cell: Prefab) =>
  scroll(name, {
    as: pxlistview,
    cell,
    spacing: GAP,
    before: 6,
    after: 20,
    size: [660, 680],
    with: stretched(PAPER + 30, 0),
  });

export default () =>
  node(
    'sevendayview',
    { with: part(sevendayview) },
    sprite('', 'ui/scene/splash', { at: [0, 0], with: part(Widget, { to: 'screen', top: 0 }) }),
    node(
      'node_head',
      { size: [720, PAPER], anchor: [0.5, 1], with: part(Widget, { to: 'screen', top: 0 }) },
      lantern(-30, -110, 0.55),
      heading('text_name', '', { at: [-324, -150], anchor: [0, 0.5], fontSize: 54, color: colour.straw }),
      nightText('', 400057, { at: [-322, -206], anchor: [0, 0.5], fontSize: 23, bold: true }),
      clockPill('clock_end', { at: [178, -150], width: 312 }),
      nightText('text_percent', '', {
        at: [332, -206],
        anchor: [1, 0.5],
        fontSize: 28,
        bold: true,
        color: colour.straw,
      }),
      progressBoxes('boxes_progress', 5, 616, { at: [-18, -306] }),
      node('node_days', { at: [0, -452] }, ...[1, 2, 3, 4, 5, 6, 7].map(dayButton)),
      nested('tabs_pages', tablist, { at: [-56, -553] }),
    ),
    sprite('', 'ui/panel/list', { size: [728, 740], with: stretched(PAPER, -60) }),
    list('lv_tasks', progressRow),
    list('lv_offers', packRow),
    topBar('top_bar'),
  );
