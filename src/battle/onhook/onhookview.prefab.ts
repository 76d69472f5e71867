import { newbietaskbar } from '#battle/newbietask/newbietaskbar';
import { idleBeasts } from '#battle/onhook/idlebeasts';
import { idleboss } from '#battle/onhook/idleboss';
import { idlechest } from '#battle/onhook/idlechest';
import { idlefight } from '#battle/onhook/idlefight';
import { mysterydoor } from '#battle/onhook/mysterydoor';
import { onhookview } from '#battle/onhook/onhookview';
import { SEAT, teamwork } from '#battle/team/teamwork';
import { button, row } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { instantiate, label, node, type Place, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { adGift } from '#main/adverts/adgift';
import { land } from '#main/landscape/landscape';
import { hero } from '#main/rolemodel/rolemodel';
import systemui from '#main/scene/systemui.prefab';
import { colour, goldButton, heading, iconButton, jadeButton, nightText, smallJadeButton } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';

/** y of the shore between the road and the water. */
const SHORE = -76;
/** y of the boss behind the road. */
const HORIZON = 132;

const boss = () =>
  node(
    'node_horizon',
    { at: [160, HORIZON], with: part(idleboss) },
    sprite('img_mist', 'effect/glow', { at: [0, 16], size: [520, 150] }),
  );

const fight = () =>
  node(
    'node_fight',
    { with: part(idlefight) },
    node('node_crowd'),
    idleBeasts({ at: [-212, 30] }),
    hero('node_hero', { scale: 0.62 }),
    node('node_air'),
    nightText('text_gold', '', { fontSize: 30, bold: true, color: colour.straw }),
  );

const seat = (name: string, x: number) =>
  node(
    name,
    { at: [x, 0] },
    hero('node_model', { scale: 0.6 }),
    nightText('text_name', '', { at: [0, 282], widest: 210, bold: true }),
    heading('text_power', '', { at: [0, 254], fontSize: 24, color: colour.straw }),
  );

const team = () =>
  node(
    'node_teamwork',
    { at: [0, SHORE], with: part(teamwork) },
    node(
      'node_team',
      { at: [0, 34], active: false },
      seat('hero_1', -SEAT),
      seat('hero_2', SEAT),
      iconButton(
        'btn_invite',
        'ui/ring/4',
        { at: [SEAT, 110] },
        sprite('', 'ui/mark/plus'),
        heading('', '邀请好友', { at: [0, -78], fontSize: 26 }),
      ),
      sprite(
        'node_tips',
        'ui/tip/dark',
        // Both players see what the partner says to the leader.
        { at: [SEAT, 290], size: [180, 64] },
        label('', '快出发吧！', { fontSize: 24, color: colour.cream }),
      ),
    ),
    node(
      'node_inteam',
      { at: [8, 0], active: false },
      jadeButton('btn_leave', '退出', { at: [-72, 0], width: 140 }),
      goldButton('btn_urge', '催促', { at: [72, 0], width: 140 }),
    ),
    smallJadeButton(
      'btn_recruited',
      '副本邀请',
      { at: [-60, 366], active: false, width: 170 },
      sprite('', 'ui/mark/red', { at: [74, 24] }, label('text_count', '', { fontSize: 20, bold: true })),
    ),
  );

/** A button at the side of the screen, like the menus above it. */
const corner = (
  name: string,
  picture: string,
  text: string,
  place: Place = {},
  ...children: ReturnType<typeof node>[]
) =>
  iconButton(
    name,
    picture,
    { ...place, size: [76, 76] },
    heading('', text, { at: [0, -52], fontSize: 21 }),
    ...children,
  );

const merchant = () =>
  corner(
    'btn_evt',
    'plate/swap-bag@4',
    '奇遇',
    { with: part(mysterydoor) },
    sprite(
      'img_mysterynum',
      'ui/mark/red',
      { at: [32, 34], size: [44, 44] },
      label('text_mysterynum', '', { fontSize: 20, bold: true }),
    ),
  );

const task = () =>
  sprite(
    'node_newbietask',
    'ui/tip/dark',
    { at: [0, -76], size: [360, 56], with: [part(Button), part(newbietaskbar)] },
    label('text_desc', '', { at: [-160, 0], anchor: [0, 0.5], size: [240, 32], fontSize: 22, color: colour.cream }),
    label('text_process', '', { at: [160, 0], anchor: [1, 0.5], fontSize: 24, bold: true }),
    node('node_finger', { at: [60, -20] }),
  );

/** The chapter's name, with arrows to the chapters before and after it. */
const title = () =>
  node(
    'node_head',
    { size: [720, 100], with: part(Widget, { to: 'screen', top: 150 }) },
    node(
      'node_map',
      {},
      heading('text_title', '', { at: [0, 4], fontSize: 46 }),
      sprite('', 'ui/line/gold', { at: [0, -34], size: [330, 8] }),
    ),
    iconButton('btn_left', 'ui/arrow/left', { at: [-226, 2] }),
    iconButton('btn_right', 'ui/arrow/right', { at: [226, 2] }),
    task(),
  );

/** The chapter's stages on a line, which is filled as far as they are cleared. */
const way = () =>
  node(
    'node_way',
    {},
    sprite('img_way', 'ui/bar/back', { size: [600, 14], opacity: 210 }),
    sprite('img_cleared', 'ui/bar/jade', { anchor: [0, 0.5], size: [0, 8] }),
    row('guanqiaList', { size: [0, 84] }),
  );

/** The chosen stage and its rewards. */
const stage = () =>
  sprite(
    'btn_showreward',
    'ui/tip/dark',
    { size: [672, 124], with: part(Button, { zoom: 1.02 }) },
    heading('text_stage', '', { at: [-306, 19], anchor: [0, 0.5], fontSize: 44, color: colour.straw }),
    nightText('text_minutes', '', { at: [-306, -27], anchor: [0, 0.5], fontSize: 22 }),
    sprite('img_tag', 'ui/tag/7', { at: [-97, 0], size: [40, 84] }),
    label('text_rewards', '', {
      ...{ at: [-97, 0], size: [26, 0], overflow: 'wrap', fontSize: 22, bold: true, color: colour.cream },
    }),
    row(
      'node_rewards',
      { at: [111, 0], size: [0, 96], spacingX: -6 },
      ...[0, 1, 2, 3].map(() => itemIcon('', { scale: 0.84 })),
    ),
    sprite('img_more', 'ui/arrow/right', { at: [308, 0], size: [34, 34] }),
  );

const modes = () =>
  sprite(
    'node_mode',
    'ui/switch/back',
    { at: [-244, 0], size: [184, 92] },
    sprite('img_mode', 'ui/switch/on', { size: [86, 74] }),
    ...(['solo', 'team'] as const).map((mode, i) =>
      button(
        `btn_${mode}`,
        { at: [i ? 44 : -44, 0], size: [92, 92] },
        label('text', i ? '组队' : '普通', { fontSize: 27, bold: true }),
      ),
    ),
  );

const start = () =>
  sprite(
    'node_battle',
    'ui/button/gold',
    { at: [8, 0], size: [284, 116], with: part(Button) },
    node('node_eft', { at: [0, 5], scale: 1.36 }),
    label('', '开始挑战', { at: [0, 21], family: 'title', fontSize: 42, color: colour.onGold }),
    row(
      '',
      { at: [0, -22], size: [0, 34], spacingX: 4 },
      sprite('', 'icon/item/power-lightning@green', { size: [34, 34] }),
      label('text_cost', '', { fontSize: 24, bold: true, color: colour.onGold }),
    ),
  );

const chest = () =>
  node(
    'btn_hook',
    { at: [254, 0], size: [160, 140], with: [part(Button), part(idlechest)] },
    sprite('node_glow', 'effect/glow', { at: [0, 16], size: [230, 200], color: colour.gold, opacity: 120 }),
    node('node_box', { at: [0, -30] }),
    sprite('', 'ui/pill/dark', { at: [0, -46], size: [140, 36] }),
    label('text_time', '', { at: [0, -46], fontSize: 24, bold: true, color: colour.straw }),
  );

export default () =>
  node(
    'onhookview',
    { with: part(onhookview) },
    land('land_place', { at: [0, SHORE] }, boss(), fight()),
    team(),
    title(),
    way(),
    stage(),
    node('node_deeds', {}, modes(), start(), chest()),
    smallJadeButton('btn_test', '测试', { at: [150, 300], width: 100, opacity: 150 }),
    corner('btn_xiayi', 'plate/shaking-hands@3', '侠义'),
    merchant(),
    adGift('ad_gift'),
    instantiate(systemui),
  );
