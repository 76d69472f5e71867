import { label, node, part, sprite } from '#engine/prefab';
import { colour, goldButton, paperText } from '#ui/blocks';
import { confirmrewardtip } from '#ui/goods/confirmrewardtip';
import { goodsStrip } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'confirmrewardtip',
    part(confirmrewardtip),
    { size: 'medium', height: 400 },
    paperText('text_msg', '', { at: [0, 118], size: [520, 34], fontSize: 26 }),
    goodsStrip('lv_icon', { at: [0, 14] }),
    node(
      'node_claim',
      { at: [0, -120], size: [200, 88] },
      goldButton('btn_reward', 108012),
      sprite(
        'node_rewarded',
        'ui/pill/paper',
        { size: [180, 52] },
        label('text_rewarded', 108004, { fontSize: 26, bold: true, color: colour.green }),
      ),
    ),
  );
