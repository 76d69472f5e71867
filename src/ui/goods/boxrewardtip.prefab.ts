import { part } from '#engine/prefab';
import { paperText } from '#ui/blocks';
import { boxrewardtip } from '#ui/goods/boxrewardtip';
import { goodsStrip } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'boxrewardtip',
    part(boxrewardtip),
    { size: 'medium', height: 296, title: '奖励预览' },
    paperText('text_desc', '', { at: [0, 66], size: [520, 34], fontSize: 26 }),
    goodsStrip('lv_item', { at: [0, -38] }),
  );
