import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { beastChoice } from '#growth/beasts/bag/beastchoice';
import { tipschooseanl } from '#growth/beasts/bag/tipschooseanl';
import { goldButton, jadeButton, paperText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'tipschooseanl',
    part(tipschooseanl),
    { size: 'large', height: 560, title: 410221 },
    scroll('lv_item', { at: [0, 74], size: [620, 300], as: pxlistview, cell: beastChoice, columns: 5 }),
    paperText('txt_skill', '', { at: [0, -124], size: [600, 64], overflow: 'shrink', fontSize: 24 }),
    goldButton('btn_choose', 410220, { at: [0, -210] }),
    jadeButton('btn_down', 410233, { at: [0, -210] }),
  );
