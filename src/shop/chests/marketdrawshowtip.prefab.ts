import { part } from '#engine/prefab';
import { feast, feastCheck } from '#growth/instruments/draws/feasttip';
import { marketdrawshowtip } from '#shop/chests/marketdrawshowtip';
import { drawButton } from '#shop/draws/drawbutton';
import { largeJadeButton, nightText } from '#ui/blocks';

export default () =>
  feast(
    'marketdrawshowtip',
    part(marketdrawshowtip),
    [nightText('text_desc', '', { at: [0, 10], size: [600, 0], overflow: 'wrap', fontSize: 24 })],
    [
      largeJadeButton('btn_close', '点击关闭', { at: [-170, -480] }),
      drawButton('draw_again', true, 411817, { at: [170, -480], width: 310 }),
      feastCheck('check_skip', 411818, 0),
    ],
  );
