import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { faqiattrtips } from '#growth/instruments/starup/faqiattrtips';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'faqiattrtips',
    part(faqiattrtips),
    { size: 'large', height: 860, title: '星级效果' },
    scroll('lv_cell', { as: pxlistview, at: [0, -20], size: [616, 760] }),
  );
