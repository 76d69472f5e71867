import { row, scroll } from '#engine/build';
import { nested, node, part } from '#engine/prefab';
import { friendCell1 } from '#social/friends/friendcell1';
import { friendview } from '#social/friends/friendview';
import { colour, emptyText, goldButton, jadeButton, paperText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';
import tablist from '#ui/views/c_uitablist.prefab';

/** How often something can still be done today. */
const left = (name: string, caption: number, value: string, x: number) =>
  row(
    name,
    { at: [x, -414], spacingX: 2, active: false },
    paperText('', caption, { fontSize: 22 }),
    paperText(value, '', { fontSize: 26, bold: true, color: colour.green }),
  );

export default () =>
  popup(
    'friendview',
    part(friendview),
    { size: 'large', height: 1100, title: 420009 },
    nested('tabs_friend', tablist, { at: [0, 466] }),
    paperText('text_desc', '', { at: [-306, 404], anchor: [0, 0.5], fontSize: 22 }),
    paperText('text_count', '', { at: [306, 404], anchor: [1, 0.5], fontSize: 22, bold: true }),
    scroll('lv_friend', { as: pxlistview, cell: friendCell1, spacing: 8, at: [0, -4], size: [648, 770] }),
    node('node_nothing', {}, emptyText('text_nothing', '')),
    left('node_sends', 410300, 'text_sendNum', -170),
    left('node_gets', 410301, 'text_getnum', 170),
    jadeButton('btn_add', 111008, { at: [-216, -484], width: 200 }),
    jadeButton('btn_recommend', 111015, { at: [0, -484], width: 200 }),
    goldButton('btn_onekey', 204010, { at: [216, -484], width: 200 }),
  );
