import { dailytask } from '#activity/missions/dailytask';
import { row, scroll } from '#engine/build';
import { label, node, part, sprite } from '#engine/prefab';
import { colour, heading, nightText } from '#ui/blocks';
import { progressBoxes } from '#ui/boxes/progressboxes';
import { pxlistview } from '#ui/lists/pxlistview';
import { progressRow } from '#ui/rewards/progressrow';
import { GAP } from '#ui/rewards/rewardcell';

export default () =>
  node(
    'dailytask',
    { with: part(dailytask) },
    sprite('', 'ui/band', { at: [0, 374], size: [648, 236] }),
    row(
      '',
      { at: [-298, 458], anchor: [0, 0.5], spacingX: 8 },
      heading('text_showName', 203666, { fontSize: 32, color: colour.straw }),
      nightText('text_score', '', { fontSize: 38, bold: true, color: colour.gain }),
      nightText('text_goal', '', { fontSize: 25, bold: true }),
    ),
    label('text_showTips', 108025, {
      at: [300, 457],
      anchor: [1, 0.5],
      size: [330, 28],
      fontSize: 20,
      color: 0xb9d2d4,
    }),
    progressBoxes('boxes_score', 4, 552, { at: [-20, 352] }),
    scroll('lv_cell', {
      as: pxlistview,
      cell: progressRow,
      spacing: GAP,
      before: 4,
      after: 10,
      at: [0, -172],
      size: [660, 836],
    }),
  );
