import { scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { land } from '#main/landscape/landscape';
import { copyButton } from '#modes/dailycopy/dailycopytop';
import { dailycopyview } from '#modes/dailycopy/dailycopyview';
import { difficultyRow } from '#modes/formation/difficultycell';
import { colour, heading } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { GAP } from '#ui/rewards/rewardcell';
import { triesLeft } from '#ui/tries/triesleft';
import { topBar } from '#ui/views/topbar';

/** The paper begins here, counted from the upper edge of the screen; the bottom bar covers its foot. */
const PAPER = 566;
const FOOT = 128;

const below = (top: number, bottom: number) => part(Widget, { to: 'screen', top, bottom });

export default () =>
  node(
    'dailycopyview',
    { with: part(dailycopyview) },
    node(
      'node_head',
      { size: [720, PAPER], anchor: [0.5, 1], with: part(Widget, { to: 'screen', top: 0 }) },
      land('node_land', { at: [0, -430] }, node(''), node('node_guard', { at: [150, 20], scale: 2.6 })),
      heading('text_name', '', { at: [-326, -166], anchor: [0, 0.5], fontSize: 56, color: colour.straw }),
      triesLeft('tries_uses', 203879, { at: [-220, -226] }),
      scroll('lv_copies', {
        ...{ as: pxlistview, cell: copyButton, horizontal: true, vertical: false },
        ...{ spacing: 6, before: 10, at: [0, -494], size: [720, 132] },
      }),
    ),
    sprite('', 'ui/panel/list', { size: [728, 740], with: below(PAPER, FOOT - 60) }),
    scroll('lv_difficulties', {
      ...{ as: pxlistview, cell: difficultyRow, spacing: GAP, before: 6, after: 20, size: [660, 580] },
      with: below(PAPER + 22, FOOT),
    }),
    topBar('top_bar'),
  );
