import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { selectPetCell } from '#heroes/picker/selectpetcell';
import { selectpettip } from '#heroes/picker/selectpettip';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'selectpettip',
    part(selectpettip),
    { height: 240, title: '选择上阵' },
    scroll('lv_cell', { as: pxlistview, cell: selectPetCell, spacing: 8, at: [0, -14], size: [552, 130] }),
  );
