import { column, scroll } from '#engine/build';
import { nested, part } from '#engine/prefab';
import { pethandbooktip } from '#heroes/roster/pethandbooktip';
import { bar, nightText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';
import tablist from '#ui/views/c_uitablist.prefab';

export default () =>
  popup(
    'pethandbooktip',
    part(pethandbooktip),
    { size: 'large', height: 1060, title: '武将图鉴' },
    nested('tabs_pages', tablist, { at: [0, 440] }),
    bar(
      'bar_progress',
      'jade',
      { at: [0, 374], width: 600, height: 36 },
      nightText('text_progress', '', { fontSize: 24, bold: true }),
    ),
    scroll('sv_groups', { at: [0, -86], size: [640, 860] }, column('content', { spacingY: 10 })),
  );
