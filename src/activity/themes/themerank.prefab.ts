import { themerank } from '#activity/themes/themerank';
import { scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { node, part } from '#engine/prefab';
import { emptyText, paperText, smallJadeButton } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { playerRow, rowHeight } from '#ui/people/playerrow';
import { clockPill } from '#ui/rewards/clock';
import { GAP, WIDTH } from '#ui/rewards/rewardcell';

const OWN = rowHeight('goods');
/** Height of the text between the list and the player's own row. */
const RULE = 84;
const FOOT = OWN + RULE + 24;

export default () =>
  node(
    'themerank',
    { size: [720, 806], with: [part(themerank), part(Widget, { top: 0, bottom: 0 })] },
    clockPill('clock_time', { at: [-164, 0], width: 320, with: part(Widget, { to: 'screen', top: 269 }) }),
    scroll('lv_rows', {
      as: pxlistview,
      cell: () => playerRow('row', { ranked: true, room: 'goods' }),
      spacing: GAP,
      before: 10,
      after: 10,
      size: [WIDTH, 794 - FOOT],
      with: part(Widget, { top: 12, bottom: FOOT }),
    }),
    emptyText('text_norows', 203889, { active: false }),
    node(
      'node_foot',
      { size: [720, FOOT], with: part(Widget, { bottom: 0 }) },
      paperText('text_desc', 204177, { at: [-96, OWN / 2 + 12], size: [440, 72], fontSize: 21, overflow: 'wrap' }),
      smallJadeButton('btn_go', 204020, { at: [236, OWN / 2 + 12], width: 160 }),
      playerRow('node_own', { ranked: true, room: 'goods', own: true, at: [0, 24 - RULE / 2], active: false }),
    ),
  );
