import { scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { Backdrop } from '#engine/picture/backdrop';
import { node, part, sprite } from '#engine/prefab';
import { chapterWindow } from '#modes/trialroad/trialroadcell';
import { trialroadview } from '#modes/trialroad/trialroadview';
import { colour, nightText, stretched } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { triesLeft } from '#ui/tries/triesleft';
import { DOORS, topBar } from '#ui/views/topbar';

/** The top bar with the facts below it. */
const HEAD = 168;

const fact = { anchor: [0, 0.5], fontSize: 25, bold: true } as const;

export default () =>
  node(
    'trialroadview',
    { with: part(trialroadview) },
    sprite('', 'ui/scene/splash', { with: part(Backdrop) }),
    node(
      'node_info',
      { size: [720, 60], with: part(Widget, { to: 'screen', top: 104 }) },
      nightText('text_protitle', 208002, { ...fact, at: [-336, 0] }),
      nightText('text_provalue', '', { ...fact, at: [-224, 0], color: colour.straw }),
      sprite('', 'ui/star/7', { at: [-108, 1], size: [38, 38] }),
      nightText('text_starvalue', '', { ...fact, at: [-82, 0], color: colour.straw }),
      triesLeft('tries_sweeps', 203730, { at: [214, 0] }),
    ),
    scroll('lv_chapters', {
      ...{ as: pxlistview, cell: chapterWindow, spacing: 2, before: 6, after: 20, size: [720, 900] },
      with: stretched(HEAD, DOORS),
    }),
    topBar('top_bar'),
  );
