import { idleboss } from '#battle/onhook/idleboss';
import { row } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { label, nested, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { planChoice } from '#growth/instruments/plans/faqiselnode';
import { land } from '#main/landscape/landscape';
import { coopSeat } from '#social/coop/coopseat';
import { threesome } from '#social/coop/threesome';
import { colour, goldButton, heading, iconButton, jadeButton, nightText } from '#ui/blocks';
import { goodsShelf } from '#ui/rewards/goodsshelf';
import redpoint from '#ui/systems/c_redpoint.prefab';
import { topBar } from '#ui/views/topbar';

/** How far the place lies above the middle, px, so that the chat covers no names on short screens. */
const SHORE = 52;

const place = () =>
  land(
    'land_place',
    { at: [0, SHORE] },
    node(
      'node_horizon',
      { at: [0, 132], scale: 1.25, with: part(idleboss) },
      sprite('img_mist', 'effect/glow', { at: [0, 16], size: [520, 150] }),
    ),
    node(
      '',
      {},
      coopSeat('seat_2', false, { at: [-228, 58] }),
      coopSeat('seat_3', false, { at: [228, 58] }),
      coopSeat('seat_1', true, { at: [0, 22] }),
    ),
  );

const rewards = () =>
  sprite(
    '',
    'ui/tip/dark',
    { at: [0, -318], size: [672, 124] },
    sprite('', 'ui/tag/7', { at: [-296, 0], size: [40, 84] }),
    label('', '奖励', {
      ...{ at: [-296, 0], size: [26, 0], overflow: 'wrap', fontSize: 22, bold: true, color: colour.cream },
    }),
    goodsShelf('goods_reward', { at: [-214, 0], size: 84, step: 98 }),
    iconButton(
      'btn_reward',
      'plate/trophy-cup@5',
      { at: [262, 12], size: [76, 76] },
      nightText('', '通关排行', { at: [0, -52], fontSize: 20, bold: true }),
      nested('node_reward', redpoint, { at: [32, 32], active: false }),
    ),
  );

const start = () =>
  node(
    'node_start',
    { at: [0, -470] },
    sprite('', 'effect/glow', { size: [520, 230], color: colour.gold, opacity: 100 }),
    sprite(
      'btn_start',
      'ui/button/gold',
      { size: [290, 120], with: part(Button) },
      label('', 116215, { at: [0, 22], family: 'title', fontSize: 44, color: colour.onGold }),
      row(
        '',
        { at: [0, -24], size: [0, 36], spacingX: 4 },
        sprite('', 'icon/item/power-lightning@green', { size: [34, 34] }),
        label('text_stamina', '', { fontSize: 24, bold: true, color: colour.onGold }),
      ),
    ),
  );

export default () =>
  node(
    'threesome',
    { with: part(threesome) },
    node(
      '',
      { size: [720, 1280], with: part(Widget, { to: 'screen', bottom: 0 }) },
      place(),
      sprite('', 'effect/glow', { at: [0, -560], size: [1000, 560], color: colour.ink, opacity: 120 }),
      rewards(),
      start(),
      node(
        'node_inteam',
        { at: [0, -470], active: false },
        jadeButton('btn_leave', '退出', { at: [-84, 0], width: 160 }),
        goldButton('btn_urge', '催促', { at: [84, 0], width: 160 }),
      ),
      sprite(
        'node_lock',
        'ui/tip/dark',
        { at: [0, -470], size: [460, 90], active: false },
        sprite('', 'ui/mark/lock', { at: [-184, 0], size: [44, 44] }),
        nightText('text_lock', '', { at: [20, 0], size: [340, 40], fontSize: 28, bold: true }),
      ),
      planChoice('plan_battle', { at: [-250, -470], scale: 0.8 }),
      iconButton(
        'btn_invited',
        'plate/tied-scroll@4',
        { at: [278, -462], size: [80, 80], active: false },
        nightText('', '副本邀请', { at: [0, -56], fontSize: 21, bold: true }),
        sprite(
          '',
          'ui/mark/red',
          { at: [34, 32], size: [40, 40] },
          label('text_count', '', { fontSize: 20, bold: true }),
        ),
      ),
    ),
    node(
      'node_level',
      { size: [720, 170], with: part(Widget, { to: 'screen', top: 112 }) },
      heading('text_level', '', { at: [0, 40], size: [420, 60], fontSize: 46 }),
      sprite('', 'ui/line/gold', { at: [0, 4], size: [330, 8] }),
      nightText('text_desc', '', { at: [0, -34], size: [560, 34], fontSize: 24 }),
      iconButton('btn_left', 'ui/arrow/left', { at: [-268, 38] }),
      iconButton('btn_right', 'ui/arrow/right', { at: [268, 38] }),
    ),
    topBar('top_bar'),
  );
