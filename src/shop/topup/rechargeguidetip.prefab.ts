import { part } from '#engine/prefab';
import { rechargeguidetip } from '#shop/topup/rechargeguidetip';
import { goldButton, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'rechargeguidetip',
    part(rechargeguidetip),
    { size: 'small', title: 200098 },
    paperText('text_top_tip', 400533, { at: [0, 64], size: [440, 40], fontSize: 28, bold: true }),
    paperText('text_btm_tip', '', { at: [0, 10], size: [440, 36], fontSize: 25 }),
    goldButton('btn_copy', 400536, { at: [0, -82] }),
  );
