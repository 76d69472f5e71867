import { scroll } from '#engine/build';
import { node, part } from '#engine/prefab';
import { land } from '#main/landscape/landscape';
import { copyButton } from '#modes/dailycopy/dailycopytop';
import { dailycopyview } from '#modes/dailycopy/dailycopyview';
import { difficultyScreen } from '#modes/formation/difficultycell';
import { colour, heading } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { triesLeft } from '#ui/tries/triesleft';
import { topBar } from '#ui/views/topbar';

export default () =>
  node(
    'dailycopyview',
    { with: part(dailycopyview) },
    ...difficultyScreen(
      'lv_difficulties',
      land('land_place', { at: [0, -430] }, node(''), node('node_guard', { at: [150, 20], scale: 2.6 })),
      heading('text_name', '', { at: [-326, -166], anchor: [0, 0.5], fontSize: 56, color: colour.straw }),
      triesLeft('tries_uses', 203879, { at: [-220, -226] }),
      scroll('lv_copies', {
        ...{ as: pxlistview, cell: copyButton, horizontal: true, vertical: false },
        ...{ spacing: 6, before: 10, at: [0, -494], size: [720, 132] },
      }),
    ),
    topBar('top_bar'),
  );
