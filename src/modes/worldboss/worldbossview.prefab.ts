import { lifeBars } from '#battle/hud/lifebars';
import { Widget } from '#engine/layout/widget';
import { node, part, richtext, sprite } from '#engine/prefab';
import { planChoice } from '#growth/instruments/plans/faqiselnode';
import { land } from '#main/landscape/landscape';
import { siegeOf } from '#modes/worldboss/siege';
import { worldbossview } from '#modes/worldboss/worldbossview';
import { barEnd, colour, goldButton, heading, nightText, sideDoor } from '#ui/blocks';
import { goodsShelf } from '#ui/rewards/goodsshelf';
import { triesLeft } from '#ui/tries/triesleft';
import { topBar } from '#ui/views/topbar';

/** Height of the part below the scene. */
const FOOT = 320;
const LOGGED = 5;

/** The light behind the boss. */
const light = () =>
  node(
    '',
    {},
    sprite('img_rays', 'effect/rays', { at: [20, 480], size: [1500, 1500], color: 0xffa24a, opacity: 110 }),
    sprite('', 'effect/glow', { at: [20, 420], size: [1000, 1000], color: 0xff7a2a, opacity: 190 }),
  );

/** Who struck him last, the newest below. */
const log = () =>
  node(
    'node_log',
    { at: [-348, FOOT + 26] },
    ...Array.from({ length: LOGGED }, (_, i) =>
      sprite(
        '',
        'hud/plate',
        { at: [0, 42 * i], anchor: [0, 0.5], size: [450, 38], active: false },
        richtext('text_hit', '', { at: [12, 0], anchor: [0, 0.5], fontSize: 22, bold: true, color: colour.cream }),
      ),
    ),
  );

const life = () =>
  node(
    'node_life',
    { size: [720, 150], with: part(Widget, { to: 'screen', top: 104 }) },
    heading('text_name', '', { at: [-330, 36], anchor: [0, 0.5], fontSize: 50, color: colour.straw }),
    nightText('text_left', '', { at: [330, 30], anchor: [1, 0.5], fontSize: 25, bold: true }),
    lifeBars('life_boss', { at: [0, -26], width: 672, height: 48, fontSize: 36 }),
  );

const doors = () =>
  node(
    '',
    { size: [120, 380], anchor: [1, 1], with: part(Widget, { to: 'screen', top: 256, right: 0 }) },
    sideDoor('btn_rank', 'plate/podium@5', 411603, { at: [-60, -60] }),
    sideDoor('btn_reward', 'plate/present@6', 411605, { at: [-60, -174] }),
    sideDoor('btn_shop', 'plate/shop@3', 411604, { at: [-60, -288] }),
  );

/** Says that the boss sleeps, or has fallen. */
const notice = () =>
  sprite(
    'node_notice',
    'ui/panel/dark',
    { at: [0, -170], size: [600, 130], active: false },
    nightText('text_notice', '', { size: [540, 100], overflow: 'wrap', align: 'center', fontSize: 30, bold: true }),
  );

const foot = () =>
  node(
    'node_foot',
    { size: [720, FOOT], anchor: [0.5, 0], with: part(Widget, { to: 'screen', bottom: 0 }) },
    log(),
    sprite('', 'ui/bar/bottom', { at: [0, FOOT / 2], size: [2600, FOOT] }),
    barEnd('bottom'),
    heading('', 411641, { at: [-330, 252], anchor: [0, 0.5], fontSize: 30, color: colour.straw }),
    goodsShelf('goods_reward', { at: [-132, 252], size: 88, step: 98 }),
    planChoice('plan_battle', { at: [-216, 134] }),
    goldButton('btn_battle', 411602, { at: [176, 134], width: 330 }),
    triesLeft('tries_fights', 422008, { at: [176, 54] }),
  );

export default () =>
  node(
    'worldbossview',
    { with: part(worldbossview) },
    land('land_place', {}, light(), siegeOf('siege_boss')),
    doors(),
    life(),
    notice(),
    foot(),
    topBar('top_bar'),
  );
