import { scroll } from '#engine/build';
import { label, part } from '#engine/prefab';
import { faqihandbooktips } from '#growth/instruments/handbook/faqihandbooktips';
import { colour, iconButton } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'faqihandbooktips',
    part(faqihandbooktips),
    { size: 'large', height: 1080, title: '法器图鉴' },
    scroll('lv_cell', { as: pxlistview, at: [0, -20], size: [620, 980] }),
    iconButton(
      'btn_help',
      'ui/pill/dark',
      { at: [-290, 522], size: [48, 48] },
      label('', '?', { fontSize: 28, bold: true, color: colour.straw }),
    ),
  );
