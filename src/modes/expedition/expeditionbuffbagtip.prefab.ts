import { grid, scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { expeditionbuffbagtip } from '#modes/expedition/expeditionbuffbagtip';
import { emptyText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'expeditionbuffbagtip',
    part(expeditionbuffbagtip),
    { size: 'large', height: 900 },
    scroll(
      'sv_content',
      { at: [0, -22], size: [652, 820] },
      grid('content', { size: [652, 0], count: 4, spacingX: 8, spacingY: 10, left: 14, top: 6, bottom: 16 }),
    ),
    emptyText('text_none', '每过一关，可选一道祝福'),
  );
