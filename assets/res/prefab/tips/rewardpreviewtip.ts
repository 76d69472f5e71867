import { part } from '#engine/prefab';
import { goldButton, paperText } from '#ui/blocks';
import { goodsStrip } from '#ui/goodslist';
import { popup } from '#ui/popup';
import { rewardpreviewtip } from '#ui/rewardpreviewtip';

export default () =>
  popup(
    'rewardpreviewtip',
    part(rewardpreviewtip),
    { size: 'medium', height: 400, title: '奖励预览' },
    paperText('text_tips', '', { at: [0, 118], size: [520, 34], fontSize: 26 }),
    goodsStrip('lv_item', { at: [0, 14] }),
    goldButton('btn_confirm', 101192, { at: [0, -120] }),
  );
