import { part } from '#engine/prefab';
import { goldButton, paperText } from '#ui/blocks';
import { choosetip } from '#ui/choices/choosetip';
import { choiceList } from '#ui/lists/choicelist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'choosetip',
    part(choosetip),
    { height: 454, title: 108008 },
    paperText('text_tip_1', 105045, { at: [0, 146], fontSize: 26 }),
    choiceList('lv_item', { at: [0, 13] }),
    goldButton('btn_ok', 105044, { at: [0, -147] }),
  );
