import { button, scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { label, node, part, sprite } from '#engine/prefab';
import { bountychoosetip } from '#modes/errands/bountychoosetip';
import { personCell } from '#modes/errands/personcell';
import { colour, emptyText, goldButton } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

const tab = (camp: number, picture: Node): Node =>
  button('camp', { at: [96 * (camp - 1.5), 0], size: [84, 84] }, picture);

export default () =>
  popup(
    'bountychoosetip',
    part(bountychoosetip),
    { size: 'large', height: 830, title: '选择武将' },
    node(
      'node_camps',
      { at: [0, 312] },
      tab(
        0,
        sprite('', 'ui/disc/5', { size: [64, 64] }, label('', '全', { fontSize: 30, bold: true, color: colour.cream })),
      ),
      ...[1, 2, 3].map((camp) => tab(camp, sprite('', `ui/camp/${camp}`, { size: [64, 64] }))),
    ),
    scroll('lv_item', { as: pxlistview, cell: personCell, columns: 5, spacing: 8, at: [0, -16], size: [640, 540] }),
    emptyText('text_nobody', '没有合适的武将', { active: false }),
    goldButton('btn_ok', 105044, { at: [0, -346] }),
  );
