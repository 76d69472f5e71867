import { part } from '#engine/prefab';
import { selectawakeitem } from '#heroes/awakening/selectawakeitem';
import { emptyText, goldButton, paperText } from '#ui/blocks';
import { choiceList } from '#ui/lists/choicelist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'selectawakeItem',
    part(selectawakeitem),
    { height: 474, title: 101197 },
    paperText('text_num', '', { at: [0, 152], fontSize: 28, bold: true }),
    choiceList('lv_item', { at: [0, 20], explains: false }),
    emptyText('text_empty', '没有可用的材料', { at: [0, 20] }),
    goldButton('btn_ok', 105044, { at: [0, -150] }),
  );
