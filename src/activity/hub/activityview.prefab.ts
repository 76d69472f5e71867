import { activityview } from '#activity/hub/activityview';
import '#activity/themes/heads';
import { row, scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { colour, heading, nightText, paperText, stretched, wholeScreen } from '#ui/blocks';
import { lantern } from '#ui/growth/moongate';
import { topBar } from '#ui/views/topbar';

/** From the screen's upper edge, or its notch, to the paper. */
const PAPER = 474;

/** Name and motto of an activity; each look has its colour. */
const head = (color: number, i: number): Node =>
  node(
    `node_type_${i + 1}`,
    { at: [-324, 0] },
    heading('text_name', '', { anchor: [0, 0.5], size: [400, 76], fontSize: 58, color }),
    nightText('text_desc', '', { at: [2, -60], anchor: [0, 0.5], size: [400, 36], fontSize: 26, bold: true }),
  );

export default () =>
  node(
    'activityview',
    { with: part(activityview) },
    node(
      'node_body',
      { size: [720, 1280], with: wholeScreen() },
      sprite('', 'ui/mask/white', {
        size: [720, 1280],
        color: colour.ink,
        with: part(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
      }),
      sprite('img_top', 'ui2/activity/activity_1001', {
        size: [960, 480],
        with: part(Widget, { to: 'screen', top: 0 }),
      }),
      sprite('', 'ui/panel/list', {
        size: [728, 900],
        with: stretched(PAPER - 15, -70),
      }),
      scroll(
        'sv_icons',
        {
          size: [720, 116],
          vertical: false,
          horizontal: true,
          with: part(Widget, { to: 'screen', top: PAPER - 114 }),
        },
        row('content', { left: 22, right: 22, spacingX: 4 }),
      ),
      node('panel_content', { size: [720, 806], with: stretched(PAPER, 0) }),
      paperText('text_wait', '正在加载数据', {
        fontSize: 28,
        active: false,
        with: part(Widget, { to: 'screen', top: PAPER + 200 }),
      }),
    ),
    node(
      'node_head',
      { size: [720, 0], with: part(Widget, { to: 'screen', top: 172 }) },
      lantern(44, 44, 0.6),
      lantern(300, 20, 0.9),
      node('node_types', {}, ...[colour.straw, 0xc4f2e2, 0xffc4a6].map(head)),
    ),
    topBar('top_bar'),
  );
