import { row, toggle } from '#engine/build';
import type { Node } from '#engine/node';
import { nested, node, part, sprite } from '#engine/prefab';
import { faqidrawtips } from '#growth/instruments/draws/faqidrawtips';
import { pictures } from '#growth/instruments/draws/pictures';
import { colour, nightText } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';
import { pxpageview } from '#ui/lists/pxpageview';
import tablist from '#ui/views/c_uitablist.prefab';
import { onPaper } from '#ui/views/tabview';
import { topBar } from '#ui/views/topbar';

const button = (times: number, look: 'gold' | 'jade'): Node =>
  pricedButton(`btn_${times}`, `${times}抽`, look, `price_${times}`, { width: 216 });

export default () =>
  node(
    'faqidrawtips',
    { with: part(faqidrawtips) },
    sprite('', 'ui/scene/splash', { at: [0, -78], size: [1190, 1984], color: 0x435468 }),
    sprite('', pictures.fountain, { at: [0, 210], size: [1080, 1740], opacity: 120 }),
    node('node_chest', { at: [0, -180], scale: 1.1 }),
    node('node_pages', { at: [0, 16], size: [720, 700], with: part(pxpageview) }),
    nested('tabs_pools', tablist, { at: [0, 476] }),
    onPaper(
      'node_foot',
      nightText('txt_lock', '', { at: [0, -520], fontSize: 28, bold: true, color: colour.straw }),
      nightText('txt_freeTime', '', { at: [-230, -438], fontSize: 22, bold: true }),
      row('node_buttons', { at: [0, -520], spacingX: 14 }, button(1, 'jade'), button(10, 'gold'), button(30, 'jade')),
      toggle(
        'check_skip',
        { at: [0, -608], size: [240, 60] },
        sprite('', 'ui/check/off', { at: [-84, 0], size: [42, 42] }),
        sprite('mark', 'ui/check/on', { at: [-84, 0], size: [42, 42] }),
        nightText('', 411818, { at: [-52, 0], anchor: [0, 0.5], fontSize: 25, bold: true }),
      ),
    ),
    topBar('top_bar'),
  );
