import { supersalechoosetip } from '#activity/sale/supersalechoosetip';
import { part } from '#engine/prefab';
import { goldButton } from '#ui/blocks';
import { choiceList } from '#ui/lists/choicelist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'supersalechoosetip',
    part(supersalechoosetip),
    { height: 414, title: '选择道友' },
    choiceList('lv_item', { at: [0, 40], explains: false }),
    goldButton('btn_ok', 101192, { at: [0, -130] }),
  );
