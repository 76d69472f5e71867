import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { faqiupstarmoretips } from '#growth/instruments/starup/faqiupstarmoretips';
import { pxlistview } from '#ui/lists/pxlistview';
import { clickContinue } from '#ui/popups/clickcontinue';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'faqiupstarmoretips',
    part(faqiupstarmoretips),
    { size: 'large', height: 410, title: '升星成功' },
    scroll('lv_cell', { as: pxlistview, at: [0, -20], size: [616, 304] }),
    clickContinue({ at: [0, -250] }, 'node_continue'),
  );
