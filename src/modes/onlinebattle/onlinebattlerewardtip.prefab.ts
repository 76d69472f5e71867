import { part } from '#engine/prefab';
import { onlinebattlerewardtip } from '#modes/onlinebattle/onlinebattlerewardtip';
import { paperText, paperTitle } from '#ui/blocks';
import { goodsGrid } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';
import { clockPill } from '#ui/rewards/clock';

export default () =>
  popup(
    'onlinebattlerewardtip',
    part(onlinebattlerewardtip),
    { height: 620, title: '奖励' },
    paperText('text_rank', '', { at: [0, 232], size: [540, 40], fontSize: 27, bold: true }),
    paperTitle('', 203667, { at: [0, 176] }),
    goodsGrid('lv_daily', { at: [0, 76] }),
    paperTitle('', 204358, { at: [0, -40] }),
    goodsGrid('lv_season', { at: [0, -140] }),
    clockPill('clock_day', { at: [0, -256], width: 400 }),
  );
