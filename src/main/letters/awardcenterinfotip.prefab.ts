import { column, scroll } from '#engine/build';
import { part, richtext, sprite } from '#engine/prefab';
import { awardcenterinfotip } from '#main/letters/awardcenterinfotip';
import { colour, goldButton, paperText, sheet } from '#ui/blocks';
import { goodsStrip } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'awardcenterinfotip',
    part(awardcenterinfotip),
    { height: 560, title: 420007 },
    paperText('text_head', '', { at: [0, 212], size: [500, 42], family: 'title', fontSize: 32, color: colour.teal }),
    sheet('node_content', [540, 150], { at: [0, 108] }),
    scroll(
      'sv_content',
      { at: [0, 108], size: [540, 126] },
      column(
        'content',
        {},
        richtext('text_content', '', {
          size: [490, 0],
          overflow: 'wrap',
          fontSize: 24,
          lineHeight: 36,
          color: colour.brown,
        }),
      ),
    ),
    goodsStrip('lv_content', { at: [0, -62] }),
    goldButton('btn_get', 108006, { at: [0, -202] }),
    sprite(
      'node_got',
      'ui/mark/done',
      { at: [-56, -200], size: [64, 64] },
      paperText('text_got', 108004, { at: [84, 0], fontSize: 28, bold: true, color: colour.green }),
    ),
  );
