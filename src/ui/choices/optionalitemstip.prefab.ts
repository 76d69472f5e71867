import { part } from '#engine/prefab';
import { goldButton, paperText } from '#ui/blocks';
import { optionalitemstip } from '#ui/choices/optionalitemstip';
import { itemIcon } from '#ui/icons/itemicon';
import { choiceList } from '#ui/lists/choicelist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'optionalitemstip',
    part(optionalitemstip),
    { height: 558, title: 110053 },
    itemIcon('icon_selected', { at: [0, 167] }),
    paperText('text_desc', 400042, { at: [0, 90] }),
    choiceList('lv_item', { at: [0, -39], explains: false }),
    goldButton('btn_ok', 105044, { at: [0, -199] }),
  );
