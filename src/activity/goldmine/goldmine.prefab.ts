import { goldmine } from '#activity/goldmine/goldmine';
import { pictures } from '#activity/goldmine/pictures';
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
    sprite(
      'node_stage',
      'ui/podium/night',
      { size: [648, 500], with: part(Widget, { top: 22 }) },
      growing('pedestal_mine', { at: [0, 64], light: 0xffc040 }, sprite('', pictures.mine, { size: [484, 330] })),
      nightText('', '本次可得', { at: [-120, -190], fontSize: 26, bold: true }),
      goodsShelf('goods_dig', { at: [0, -190], size: 84, step: 100 }),
    ),
    node(
      'node_foot',
      { size: [720, 284], with: part(Widget, { top: 522, bottom: 0 }) },
      paperText('text_free', '', { at: [0, 70], fontSize: 28, bold: true }),
      pricedButton('btn_reward', '挖矿', 'gold', 'price_dig', { at: [0, -22], width: 320 }),
    ),
  );
