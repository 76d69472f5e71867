import { label, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { faqidroptips } from '#growth/instruments/draws/faqidroptips';
import { feast, feastCheck } from '#growth/instruments/draws/feasttip';
import { poolLevel } from '#growth/instruments/draws/poollevel';
import { relicSheet } from '#growth/instruments/relicsheet';
import { colour, nightText } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';

export default () =>
  feast(
    'faqidroptips',
    part(faqidroptips),
    [
      relicSheet('sheet_one', { at: [0, 190] }),
      node(
        'node_told',
        {},
        nightText('txt_about', '', { at: [0, -32], size: [660, 34], fontSize: 24 }),
        nightText('txt_turned', '', { at: [0, -74], fontSize: 26, bold: true, color: colour.straw }),
      ),
    ],
    [
      poolLevel('level_pool', { at: [0, -380] }),
      sprite(
        'btn_close',
        'ui/button/jade',
        { at: [-170, -480], size: [290, 108], with: part(Button) },
        label('', '点击关闭', { at: [0, 5], fontSize: 30, bold: true, color: colour.onJade }),
      ),
      pricedButton('btn_again', '', 'gold', 'price_again', { at: [170, -480], width: 310 }),
      feastCheck('check_auto', 433030, -170),
      feastCheck('check_skip', 411818, 170),
    ],
  );
