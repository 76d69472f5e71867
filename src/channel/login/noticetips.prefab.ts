import { noticetips } from '#channel/login/noticetips';
import { choiceList } from '#channel/servers/choicelist';
import { column, scroll } from '#engine/build';
import { part, richtext } from '#engine/prefab';
import { colour, sheet } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'noticetips',
    part(noticetips),
    { size: 'large', height: 820, title: 420003 },
    choiceList('lv_title_content', [178, 690], { at: [-222, -12] }),
    sheet(
      'sheet',
      [424, 690],
      { at: [92, -12] },
      scroll(
        'lv_notice',
        { size: [424, 670] },
        column(
          'content',
          {},
          richtext('text_notice', '暂无公告', {
            size: [376, 0],
            overflow: 'wrap',
            align: 'left',
            fontSize: 24,
            lineHeight: 36,
            color: colour.brown,
          }),
        ),
      ),
    ),
  );
