import { part } from '#engine/prefab';
import { wuxuehelp } from '#growth/arts/screens/wuxuehelp';
import { paperText, paperTitle } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'wuxuehelp',
    part(wuxuehelp),
    { height: 360, title: '帮助' },
    paperTitle('txt_title', '', { at: [0, 90] }),
    paperText('txt_desc', '', { at: [0, -30], size: [500, 140], fontSize: 26, lineHeight: 40, overflow: 'wrap' }),
  );
