import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { bagview } from '#growth/bag/bagview';
import { land } from '#main/landscape/landscape';
import { paperText, stretched } from '#ui/blocks';
import { goodsGrid } from '#ui/lists/goodslist';
import { DOORS, topBar } from '#ui/views/topbar';

/** Distance from the upper edge of the screen to the paper. */
const PAPER = 410;

export default () =>
  node(
    'bagview',
    { with: part(bagview) },
    node(
      'node_head',
      { size: [720, PAPER], anchor: [0.5, 1], with: part(Widget, { to: 'screen', top: 0 }) },
      land('land_place', { at: [0, -352] }, node(''), node('node_spine', { at: [-220, -8], scale: 0.5 })),
      sprite(
        'img_tipBg',
        'ui/panel/inner',
        { at: [-110, -250], anchor: [0, 0.5], size: [420, 120] },
        paperText('text_tip', '', { at: [210, 0], size: [376, 96], overflow: 'wrap', fontSize: 25, lineHeight: 36 }),
      ),
    ),
    sprite('', 'ui/panel/list', { size: [728, 740], with: stretched(PAPER, DOORS - 60) }),
    goodsGrid('lv_content', { size: [620, 700], with: stretched(PAPER + 24, DOORS) }),
    topBar('top_bar'),
  );
