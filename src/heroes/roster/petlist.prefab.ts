import { scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { nested, node, part, sprite } from '#engine/prefab';
import { campFilter } from '#heroes/roster/campfilter';
import { chipCell } from '#heroes/roster/chipcell';
import { heroCard } from '#heroes/roster/herocard';
import { petchiplist } from '#heroes/roster/petchiplist';
import { petherolist } from '#heroes/roster/petherolist';
import { petlist } from '#heroes/roster/petlist';
import { emptyText, goldButton, iconButton, nightText, paperText, stretched } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import type { basecomponent } from '#ui/nodes/basecomponent';
import tablist from '#ui/views/c_uitablist.prefab';
import { topBar } from '#ui/views/topbar';

/** Distances from the upper edge of the screen: the paper with the filter, and the list below. */
const PAPER = 186;
const LIST = 292;

const door = (name: string, picture: string, words: string | number, x: number): Node =>
  iconButton(
    name,
    picture,
    { at: [x, 10], size: [64, 64] },
    nightText('', words, { at: [0, -34], fontSize: 20, bold: true }),
  );

/** A page: its filter, how many there are, and the list. */
const panel = (name: string, component: basecomponent, camps: string, ...more: Node[]): Node =>
  node(
    name,
    { with: component },
    node(
      '',
      { size: [720, 80], with: part(Widget, { to: 'screen', top: 206 }) },
      campFilter(camps, [-322, 0]),
      paperText('text_num', '', { at: [322, 14], anchor: [1, 0.5], fontSize: 26, bold: true }),
      paperText('text_support', '', { at: [322, -18], anchor: [1, 0.5], fontSize: 20 }),
    ),
    ...more,
  );

export default () =>
  node(
    'petlist',
    { with: part(petlist) },
    sprite('', 'ui/scene/splash'),
    sprite('', 'ui/panel/list', { size: [728, 1100], with: stretched(PAPER, -70) }),
    node(
      '',
      { size: [720, 76], with: part(Widget, { to: 'screen', top: 124 }) },
      nested('tabs_pages', tablist, { at: [-198, 0] }),
    ),
    panel(
      'node_hero',
      part(petherolist),
      'camps_heroes',
      node(
        '',
        { size: [720, 76], with: part(Widget, { to: 'screen', top: 124 }) },
        door('btn_team', 'plate/three-friends@2', '同行', 54),
        door('btn_tujian', 'plate/spell-book@4', '图鉴', 138),
        door('btn_huijuan', 'plate/scroll-unfurled@3', 206000, 222),
        door('btn_add', 'plate/tied-scroll@5', '招募', 306),
      ),
      scroll('lv_heroes', {
        ...{ as: pxlistview, cell: heroCard, columns: 3, spacing: 14, before: 4, after: 20 },
        ...{ size: [680, 940], with: stretched(LIST, 0) },
      }),
    ),
    panel(
      'node_chip',
      part(petchiplist),
      'camps_chips',
      scroll('lv_chips', {
        ...{ as: pxlistview, cell: chipCell, columns: 4, spacing: 8, before: 6, after: 20 },
        ...{ size: [680, 800], with: stretched(LIST, 130) },
      }),
      emptyText('text_empty', 204026),
      goldButton('btn_comp', '合成全部', { width: 240, with: part(Widget, { to: 'screen', bottom: 24 }) }),
    ),
    topBar('top_bar'),
  );
