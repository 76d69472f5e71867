import { column, scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { helptip } from '#ui/popups/helptip';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'helptip',
    part(helptip),
    { size: 'large', height: 228 },
    scroll('sv_content', { at: [0, 4], size: [600, 100] }, column('content', { spacingY: 8 })),
  );
