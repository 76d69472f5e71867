import { nested, node, part, sprite } from '#engine/prefab';
import { masterCell } from '#equipment/gear/training/equipmastercell';
import { equipmastertip } from '#equipment/gear/training/equipmastertip';
import { changeList } from '#ui/attributes/changelist';
import { colour, goldButton, paperText, sheet } from '#ui/blocks';
import { popup } from '#ui/popups/popup';
import tablist from '#ui/views/c_uitablist.prefab';

const stage = (name: string, x: number, color: number) =>
  paperText(name, '', { at: [x, 0], size: [230, 42], family: 'title', fontSize: 30, color });

export default () =>
  popup(
    'equipmastertip',
    part(equipmastertip),
    { size: 'large', height: 800, title: 411156 },
    nested('tabs_kinds', tablist, { at: [0, 304] }),
    sheet('', [628, 576], { at: [0, -14] }),
    node('node_pieces', { at: [0, 144] }, ...[-225, -75, 75, 225].map(masterCell)),
    node(
      '',
      { at: [0, 6] },
      stage('text_now', -140, colour.brown),
      node('node_next', {}, sprite('', 'ui/arrow/right', { size: [42, 42] }), stage('text_next', 140, colour.green)),
    ),
    changeList('lv_effects', { at: [0, -130], size: [620, 208] }),
    goldButton('btn_ok', 120020, { at: [0, -348] }),
  );
