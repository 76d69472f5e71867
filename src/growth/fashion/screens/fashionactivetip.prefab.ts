import { part } from '#engine/prefab';
import { fashionactivetip } from '#growth/fashion/screens/fashionactivetip';
import { fittingRoom } from '#growth/fashion/screens/fittingroom';
import { changeList } from '#ui/attributes/changelist';
import { goldButton, paperTitle } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'fashionactivetip',
    part(fashionactivetip),
    { size: 'large', height: 880, title: 411718 },
    fittingRoom([0, 126]),
    paperTitle('text_title_1', 411730, { at: [0, 74] }),
    changeList('lv_changes', { at: [0, -32], size: [620, 156] }),
    paperTitle('text_title_2', 411731, { at: [0, -146] }),
    costList('costs_item', { at: [0, -220] }),
    goldButton('btn_active', 411718, { at: [0, -344], width: 260 }),
  );
