import { tokenLotteryScoreCell } from '#activity/lottery/tokenlotteryscorecell';
import { tokenlotteryscoretip } from '#activity/lottery/tokenlotteryscoretip';
import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';
import { GAP, WIDTH } from '#ui/rewards/rewardcell';

export default () =>
  popup(
    'tokenlotteryscoretip',
    part(tokenlotteryscoretip),
    { size: 'large', height: 920 },
    scroll('lv_content', {
      as: pxlistview,
      cell: tokenLotteryScoreCell,
      spacing: GAP,
      at: [0, -14],
      scale: 0.96,
      size: [WIDTH, 870],
    }),
  );
