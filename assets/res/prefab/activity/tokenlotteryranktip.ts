import { tokenLotteryRankCell } from '#activity/lottery/tokenlotteryrankcell';
import { tokenlotteryranktip } from '#activity/lottery/tokenlotteryranktip';
import { scroll } from '#engine/build';
import { node, part } from '#engine/prefab';
import { paperText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';
import { GAP, WIDTH } from '#ui/rewards/rewardcell';

export default () =>
  popup(
    'tokenlotteryranktip',
    part(tokenlotteryranktip),
    { size: 'large', height: 1020, title: '灯火榜' },
    paperText('text_desc', '', { at: [0, 444], fontSize: 22 }),
    scroll('lv_content', {
      as: pxlistview,
      cell: tokenLotteryRankCell,
      spacing: GAP,
      at: [0, 64],
      scale: 0.96,
      size: [WIDTH, 744],
    }),
    node('node_nothing', { at: [0, 70], active: false }, paperText('text_null', 203959, { fontSize: 26 })),
    tokenLotteryRankCell('node_own', { at: [0, -402], scale: 0.96, active: false }, 'chosen'),
  );
