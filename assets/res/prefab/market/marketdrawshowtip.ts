/*
 * Fills the shared feast layout for showing a draw, with a wrapped description in one group and
 * the controls in the other. The controls close the screen, draw again for a price or set the skip
 * check.
 */
import { label, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { feast, feastCheck } from '#growth/draws/feasttip';
import { marketdrawshowtip } from '#shop/chests/marketdrawshowtip';
import { colour, nightText } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';

/**
 * At these widths the close button ends at x -25 and the other starts at 15, so widening either
 * one eats into a gap of 40.
 */
export default () =>
  feast(
    'marketdrawshowtip',
    part(marketdrawshowtip),
    [nightText('text_desc', '', { at: [0, 0], size: [600, 0], overflow: 'wrap', fontSize: 24 })],
    [
      sprite(
        'btn_close',
        'ui/button/jade',
        { at: [-170, -480], size: [290, 108], with: part(Button) },
        label('', '点击关闭', { at: [0, 5], fontSize: 30, bold: true, color: colour.onJade }),
      ),
      pricedButton('btn_again', '', 'gold', 'price_again', { at: [170, -480], width: 310 }),
      feastCheck('check_skip', 411818, 0),
    ],
  );
