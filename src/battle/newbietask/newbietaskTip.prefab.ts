import { newbietasktip } from '#battle/newbietask/newbietasktip';
import { row } from '#engine/build';
import { part } from '#engine/prefab';
import { goldButton, paperText, paperTitle, sheet } from '#ui/blocks';
import { goodsStrip } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'newbietaskTip',
    part(newbietasktip),
    { size: 'medium', height: 500, title: '新手任务' },
    paperText('text_title', '', { at: [0, 164], family: 'title', fontSize: 38 }),
    row(
      'node_desc',
      { at: [0, 112], size: [0, 34], spacingX: 3 },
      paperText('text_desc', '', { fontSize: 24 }),
      paperText('text_process', '', { fontSize: 24, bold: true }),
    ),
    sheet('', [560, 206], { at: [0, -26] }),
    paperTitle('', '任务奖励', { at: [0, 46] }),
    goodsStrip('item_lv', { at: [0, -50], size: [540, 144] }),
    goldButton('btn_go', 135014, { at: [0, -178] }),
  );
