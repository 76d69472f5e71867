import { part, sprite } from '#engine/prefab';
import { adsprivilegetips } from '#main/adverts/adsprivilegetips';
import { goldButton, paperText, sheet } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'adsprivilegetips',
    part(adsprivilegetips),
    { size: 'medium', height: 470, title: '免广告特权' },
    sheet('', [520, 176], { at: [0, 96] }, sprite('', 'figure/clapperboard@jade', { size: [132, 132] })),
    paperText('text_tips', 430005, { at: [0, -26], size: [530, 34], fontSize: 24 }),
    paperText('text_original', '', { at: [0, -64], fontSize: 20 }),
    pricedButton('btn_buy', 421000, 'gold', 'price_buy', { at: [0, -150] }),
    goldButton('btn_show', 430006, { at: [0, -150] }),
  );
