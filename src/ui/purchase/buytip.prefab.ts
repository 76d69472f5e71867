import { part } from '#engine/prefab';
import { jadeButton, paperText } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';
import { popup } from '#ui/popups/popup';
import { buytip } from '#ui/purchase/buytip';

export default () =>
  popup(
    'buytip',
    part(buytip),
    { size: 'small', height: 320, title: 421000 },
    paperText('text_tips_1', '', { at: [0, 74], size: [440, 40], fontSize: 26 }),
    paperText('text_tips_2', '', { at: [0, 26], size: [440, 36], fontSize: 22 }),
    jadeButton('btn_cancel', 101294, { at: [-118, -80] }),
    pricedButton('btn_buy', 101192, 'gold', 'price_buy', { at: [118, -80], width: 220, height: 100 }),
  );
