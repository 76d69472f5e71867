import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { faqiguideattrtips } from '#growth/instruments/handbook/faqiguideattrtips';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'faqiguideattrtips',
    part(faqiguideattrtips),
    { size: 'large', height: 860, title: '图鉴效果' },
    scroll('lv_cell', { as: pxlistview, at: [0, -20], size: [616, 760] }),
  );
