/*
 * Builds the main idle screen: a terrace with the small fight, the stage title and list, the
 * rewards, and the challenge buttons for solo and team play. Helpers build the larger pieces, and
 * the default export puts them in place. Behaviour comes from the parts attached to each piece,
 * which work on the nodes below them. GROUND is shared by the fight, the seats and the terrace, so
 * feet and floor move together when it changes.
 */
import systemui from '#assets/res/prefab/main/systemui';
import { idlechest } from '#battle/onhook/idlechest';
import { DISTANT, idlefight } from '#battle/onhook/idlefight';
import { mysterydoor } from '#battle/onhook/mysterydoor';
import { newbietaskbar } from '#battle/onhook/newbietaskbar';
import { onhookview } from '#battle/onhook/onhookview';
import { SEAT, teamwork } from '#battle/team/teamwork';
import { row } from '#engine/build';
import { instantiate, label, node, type Place, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { hero } from '#main/rolemodel/rolemodel';
import { bar, colour, goldButton, heading, iconButton, jadeButton, nightText, smallJadeButton } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';

/** Where feet stand. */
const GROUND = 104;

/**
 * The node itself sits at GROUND, so a child's y is its height above the floor: node_sky at 118
 * ends up at 222. The cloud follows node_boss in the list and so covers its lower part. The five
 * coins share one name and one starting point, and have to be told apart by order.
 */
const fight = () =>
  node(
    'node_fight',
    { at: [0, GROUND], with: part(idlefight) },
    node(
      'node_sky',
      { at: [160, 118] },
      node('node_boss', { scale: 0.86 }),
      sprite('', 'effect/cloud', { at: [0, 2], size: [220, 80], color: DISTANT }),
    ),
    hero('node_hero', { at: [-128, 0], scale: 0.66 }),
    node('node_foe', { scale: 1.25 }),
    sprite('node_slash', 'effect/slash', { at: [10, 56], color: 0xd9fff4 }),
    node(
      'node_coins',
      {},
      ...[0, 1, 2, 3, 4].map(() => sprite('coin', 'icon/item/two-coins@gold', { size: [36, 36] })),
    ),
    heading('text_gold', '', { fontSize: 40, color: colour.straw }),
  );

/**
 * The seat has y 0 because node_team already stands at GROUND. Both texts are placed above the
 * head of a model scaled to 0.6, so a change of scale means moving them too.
 */
const seat = (name: string, x: number) =>
  node(
    name,
    { at: [x, 0] },
    hero('node_model', { scale: 0.6 }),
    nightText('text_name', '', { at: [0, 282], bold: true }),
    heading('text_power', '', { at: [0, 254], fontSize: 24, color: colour.straw }),
  );

/**
 * The teamwork part sits on the outer node, which stays active while the three groups inside start
 * hidden; on a hidden node it might not get to run. btn_invite takes the same side as hero_2, so
 * it stands in for an empty seat. node_inteam lies at the height of node_battle, and its two
 * buttons span x -148 to 148 against -145 to 145 there, so they cover the challenge button's
 * place.
 */
const team = () =>
  node(
    'node_teamwork',
    { with: part(teamwork) },
    node(
      'node_team',
      { at: [0, GROUND], active: false },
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
        { at: [-SEAT, 290], size: [210, 64] },
        label('', '队友在催促你', { fontSize: 24, color: colour.cream }),
      ),
    ),
    node(
      'node_inteam',
      { at: [0, -310], active: false },
      jadeButton('btn_leave', '退出', { at: [-75, -4], width: 146 }),
      goldButton('btn_urge', '催促', { at: [75, -4], width: 146 }),
    ),
    smallJadeButton(
      'btn_recruited',
      '副本邀请',
      { at: [0, 450], active: false, width: 170 },
      sprite('', 'ui/mark/red', { at: [74, 24] }, label('text_count', '', { fontSize: 20, bold: true })),
    ),
  );

/**
 * `size` comes after the spread, so a size given in `place` is overridden by 80 by 80. The caption
 * hangs below the picture as a child and moves with it.
 */
const corner = (name: string, picture: string, text: string, place: Place) =>
  iconButton(name, picture, { ...place, size: [80, 80] }, heading('', text, { at: [0, -54], fontSize: 24 }));

/**
 * The title grows right from x -38 and the time grows left from 140, so a longer time runs toward
 * the title and not off the plate. The bar spans -38 to 142, in line with both. The glow starts
 * inactive and comes first, behind the box and the texts.
 */
const chest = () =>
  sprite(
    'btn_hook',
    'ui/tip/dark',
    { size: [320, 96], with: [part(Button), part(idlechest)] },
    sprite('node_glow', 'effect/glow', { at: [-104, 10], size: [190, 190], color: colour.gold, active: false }),
    node('node_box', { at: [-104, -44] }),
    label('', '游历', { at: [-38, 22], anchor: [0, 0.5], family: 'title', fontSize: 24, color: colour.cream }),
    label('text_time', '', { at: [140, 22], anchor: [1, 0.5], fontSize: 28, bold: true, color: colour.straw }),
    bar('bar_time', 'gold', { at: [52, -18], width: 180 }),
  );

/**
 * The description is held to 240 by 32 so that a long task stays within the 270-wide plate. The
 * finger is last, above the texts.
 */
const task = () =>
  sprite(
    'node_newbietask',
    'ui/tip/dark',
    { size: [270, 96], with: [part(Button), part(newbietaskbar)] },
    label('text_desc', '', { at: [0, 18], size: [240, 32], fontSize: 22, color: colour.cream }),
    label('text_process', '', { at: [0, -20], fontSize: 26, bold: true }),
    node('node_finger', { at: [70, -10] }),
  );

/**
 * The red mark and its number are siblings at the same point, so both have to be shown or hidden
 * together.
 */
const merchant = () =>
  iconButton(
    'btn_evt',
    'plate/swap-bag@4',
    { size: [80, 80], with: part(mysterydoor) },
    sprite('img_mysterynum', 'ui/mark/red', { at: [30, 32] }),
    label('text_mysterynum', '', { at: [30, 32], fontSize: 20, bold: true }),
  );

/**
 * The terrace is anchored at its top edge, 44 above GROUND, and hangs down from there, so feet
 * stand a little inside the picture. `team` comes before `fight`, which puts the fighters in front
 * of the teammates. The foot row holds pieces 80, 270 and 320 wide with gaps of 12, 694 in all, so
 * there is little room to widen one. systemui is added last to lie over the whole view.
 */
export default () =>
  node(
    'onhookview',
    { with: part(onhookview) },
    node(
      'node_land',
      {},
      sprite('node_terrace', 'ui/scene/terrace', { at: [0, GROUND + 44], anchor: [0.5, 1] }),
      node('node_map', {}, heading('text_title', '', { at: [0, 44], fontSize: 46 })),
      sprite('', 'ui/line/gold', { at: [0, 8], size: [420, 8] }),
      iconButton('btn_left', 'ui/arrow/left', { at: [-226, 42] }),
      iconButton('btn_right', 'ui/arrow/right', { at: [226, 42] }),
      nightText('text_stage', '', { at: [0, -19], fontSize: 26, color: colour.straw }),
      row('guanqiaList', { at: [0, -78], size: [0, 84] }),
      corner('btn_xiayi', 'plate/shaking-hands@3', '侠义', { at: [-284, -178] }),
      heading('text_rewards', '', { at: [0, -130], fontSize: 24 }),
      row('node_rewards', { at: [0, -194], size: [0, 96], spacingX: 10 }, ...[0, 1, 2, 3].map(() => itemIcon())),
      corner('btn_showreward', 'plate/open-treasure-chest@5', '奖励', { at: [284, -178] }),
      jadeButton('btn_solo', '普通', { at: [-236, -314], width: 164 }),
      sprite(
        'node_battle',
        'ui/button/gold',
        { at: [0, -310], size: [290, 104], with: part(Button) },
        node('node_eft', { at: [0, 5], scale: 1.36 }),
        label('', '开始挑战', { at: [0, 18], family: 'title', fontSize: 38, color: colour.onGold }),
        row(
          '',
          { at: [0, -20], size: [0, 30], spacingX: 4 },
          sprite('', 'icon/item/power-lightning@green', { size: [32, 32] }),
          label('text_cost', '', { fontSize: 22, bold: true, color: colour.onGold }),
        ),
      ),
      jadeButton('btn_team', '组队', { at: [236, -314], width: 164 }),
      team(),
      fight(),
    ),
    node('node_foot', {}, row('', { at: [0, -424], size: [0, 96], spacingX: 12 }, merchant(), task(), chest())),
    instantiate(systemui),
  );
