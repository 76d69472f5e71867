import { part } from '#engine/prefab';
import { goldButton, paperText } from '#ui/blocks';
import { rewardpreviewtip } from '#ui/goods/rewardpreviewtip';
import { goodsStrip } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'rewardpreviewtip',
    part(rewardpreviewtip),
    { size: 'medium', height: 400, title: '奖励预览' },
    paperText('text_tips', '', { at: [0, 118], size: [520, 34], fontSize: 26 }),
    goodsStrip('lv_item', { at: [0, 14] }),
    goldButton('btn_confirm', 101192, { at: [0, -120] }),
  );
