import { row } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { fashionstartip } from '#growth/fashion/screens/fashionstartip';
import { fittingRoom } from '#growth/fashion/screens/fittingroom';
import { changeList } from '#ui/attributes/changelist';
import { goldButton, paperText, paperTitle } from '#ui/blocks';
import { costTile } from '#ui/growth/costtile';
import { reachedTop } from '#ui/growth/reachedtop';
import { marks } from '#ui/nodes/marks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'fashionstartip',
    part(fashionstartip),
    { size: 'large', height: 980, title: 411727 },
    fittingRoom([0, 180]),
    node(
      'node_step',
      {},
      marks('node_curstar', 5, 36, { at: [-150, 128] }),
      sprite('', 'ui/arrow/right', { at: [0, 128], size: [44, 44] }),
      marks('node_nextstar', 5, 36, { at: [150, 128] }),
      changeList('lv_changes', { at: [0, 16], size: [620, 156] }),
      paperTitle('text_title', 411731, { at: [0, -94] }),
      paperText('text_tip', '点击选择需要消耗的材料', { at: [0, -132], fontSize: 22, color: 0x766244 }),
      row('node_costitem', { at: [0, -234], spacingX: 24 }, ...Array.from({ length: 4 }, () => costTile(''))),
      goldButton('btn_star', 411727, { at: [0, -394], width: 260 }),
    ),
    reachedTop('已提升至最大星级', [0, -90]),
  );
