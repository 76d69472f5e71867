import { part, sprite } from '#engine/prefab';
import { pictures } from '#modes/duels/pictures';
import { rankedView } from '#modes/duels/rankedview';
import { onlinebattleview } from '#modes/onlinebattle/onlinebattleview';
import { colour, goldButton, jadeButton, nightText, smallGoldButton } from '#ui/blocks';
import { clockPill } from '#ui/rewards/clock';

const honour = { anchor: [0, 0.5], fontSize: 24, bold: true } as const;

export default () =>
  rankedView(
    'onlinebattleview',
    part(onlinebattleview),
    { ground: pictures.morning, ranking: 'ranking_season', foot: 188 },
    sprite(
      '',
      'ui/tip/dark',
      { at: [0, 52], size: [648, 78] },
      sprite('', 'icon/item/medal@gold', { at: [-288, 0], size: [48, 48] }),
      nightText('text_num2', '', { ...honour, at: [-256, 14], size: [170, 32] }),
      nightText('text_num1', '', { ...honour, at: [-256, -16], size: [170, 28], fontSize: 20, color: colour.straw }),
      clockPill('clock_season', { at: [42, 0], width: 300 }),
      smallGoldButton('btn_get', '领取', { at: [256, 0], width: 112 }),
    ),
    jadeButton('btn_raward', '奖励', { at: [-286, -40], width: 120 }),
    jadeButton('btn_record', '战报', { at: [-164, -40], width: 120 }),
    goldButton('btn_challenge', 116215, { at: [0, -40], width: 204 }),
    jadeButton('btn_group', 204356, { at: [164, -40], width: 120 }),
    jadeButton('btn_shop', '商店', { at: [286, -40], width: 120 }),
  );
