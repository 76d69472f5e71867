import { agetip } from '#channel/login/agetip';
import { column, scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { paperText, sheet } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'agetip',
    part(agetip),
    { size: 'large', height: 900 },
    sheet(
      'sheet',
      [600, 750],
      { at: [0, 0] },
      scroll(
        'lv_scroll',
        { size: [600, 726] },
        column(
          'content',
          {},
          paperText('text_show', '', {
            size: [548, 0],
            overflow: 'wrap',
            align: 'left',
            lineHeight: 36,
          }),
        ),
      ),
    ),
    paperText('text_showTips', '', { at: [0, -410], fontSize: 22, opacity: 180 }),
  );
