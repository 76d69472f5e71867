import { giverWindow } from '#activity/offers/giver';
import { petgiftip } from '#activity/offers/petgiftip';
import { part } from '#engine/prefab';
import { largeGoldButton, paperText } from '#ui/blocks';
import { goodsGrid } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';
import { clockPill } from '#ui/rewards/clock';

const PALE = 0x8a7350;

export default () =>
  popup(
    'petgiftip',
    part(petgiftip),
    { size: 'large', height: 920 },
    giverWindow('giver_gift', ['限时', '好礼'], [0, 174]),
    clockPill('clock_time', { at: [-130, -40], width: 330 }),
    goodsGrid('lv_reward', { at: [0, -156] }),
    paperText('text_original', '', { at: [0, -248], fontSize: 26, color: PALE }),
    largeGoldButton('btn_buy', '', { at: [0, -334], width: 360 }),
    paperText('text_bought', 120013, { at: [0, -334], fontSize: 34, bold: true, color: PALE }),
  );
