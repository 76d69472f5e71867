import { scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { eventWindow } from '#main/trials/eventwindow';
import { riskview } from '#main/trials/riskview';
import { SMALL, trialWindow } from '#main/trials/trialwindow';
import { colour, nightText, stretched } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { clockPill } from '#ui/rewards/clock';
import { DOORS } from '#ui/views/topbar';

/** Height of the counters above the list. */
const HEAD = 78;
/** The line that tells of the day, below the list. */
const LINE = 60;

export default () =>
  node(
    'riskview',
    { with: part(riskview) },
    sprite('img_bg', 'effect/glow', { at: [0, 7], size: [900, 1200], color: colour.teal, opacity: 120 }),
    scroll('lv_modes', {
      ...{ as: pxlistview, cell: () => trialWindow(SMALL), columns: 2, spacing: 8, after: 8, size: [720, 1000] },
      with: stretched(HEAD, DOORS + LINE),
    }),
    eventWindow('event_now'),
    sprite(
      'node_day',
      'ui/tip/dark',
      { size: [708, LINE], with: part(Widget, { to: 'screen', bottom: DOORS }) },
      nightText('text_now', '', { at: [-330, 0], anchor: [0, 0.5], fontSize: 25, bold: true, color: colour.straw }),
      clockPill('clock_next', { at: [146, 0], width: 396 }),
    ),
  );
