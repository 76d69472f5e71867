import { goldmine } from '#activity/goldmine/goldmine';
import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { nightText, paperText } from '#ui/blocks';
import { growing } from '#ui/growth/pedestal';
import { pricedButton } from '#ui/icons/pricetag';
import { clockPill } from '#ui/rewards/clock';
import { goodsShelf } from '#ui/rewards/goodsshelf';

export default () =>
  node(
    'goldmine',
    { size: [720, 806], with: [part(goldmine), part(Widget, { top: 0, bottom: 0 })] },
    clockPill('clock_time', { at: [-164, 0], width: 320, with: part(Widget, { to: 'screen', top: 269 }) }),
    node(
      'node_stage',
      { size: [648, 470], with: part(Widget, { top: 22 }) },
      sprite('', 'ui/podium/night', { size: [648, 470] }),
      growing('pedestal_mine', { light: 0xffc040 }, sprite('', 'figure/gold-mine@gold', { size: [290, 290] })),
      nightText('', '本次可得', { at: [-120, -184], fontSize: 26, bold: true }),
      goodsShelf('goods_dig', { at: [0, -184], size: 84, step: 100 }),
    ),
    node(
      'node_foot',
      { size: [720, 200], with: part(Widget, { bottom: 20 }) },
      paperText('text_free', '', { at: [0, 70], fontSize: 28, bold: true }),
      pricedButton('btn_reward', '挖矿', 'gold', 'price_dig', { at: [0, -22], width: 320 }),
    ),
  );
