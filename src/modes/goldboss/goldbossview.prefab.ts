import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { planChoice } from '#growth/instruments/plans/faqiselnode';
import { land } from '#main/landscape/landscape';
import { podiumPlace } from '#main/ranking/podiumplace';
import { goldbossview } from '#modes/goldboss/goldbossview';
import { pictures } from '#modes/goldboss/pictures';
import { barEnd, colour, goldButton, heading, jadeButton, nightText, sideDoor } from '#ui/blocks';
import { goodsShelf } from '#ui/rewards/goodsshelf';
import { triesLeft } from '#ui/tries/triesleft';
import { topBar } from '#ui/views/topbar';

/** Height of the part below the scene. */
const FOOT = 320;

const records = () =>
  node(
    'node_records',
    { size: [720, 200], anchor: [0.5, 1], with: part(Widget, { to: 'screen', top: 112 }) },
    node(
      'node_best',
      { at: [-330, -30] },
      nightText('', 422002, { anchor: [0, 0.5], fontSize: 25, bold: true }),
      heading('text_best', '', { at: [0, -46], anchor: [0, 0.5], fontSize: 60, color: colour.straw }),
      nightText('text_today', '', { at: [0, -94], anchor: [0, 0.5], fontSize: 23, bold: true }),
    ),
    sideDoor('btn_rank', 'plate/podium@5', 411603, { at: [300, -66] }),
    sideDoor('btn_reward', 'plate/present@6', 411605, { at: [300, -190] }),
    sideDoor('btn_shop', 'plate/shop@3', 411604, { at: [300, -314] }),
  );

/** The best three players stand in front of the beast. The scene keeps its distance from the foot of the screen. */
const scene = () =>
  node(
    'node_scene',
    { at: [0, FOOT] },
    node('node_beast', { at: [0, 176], scale: 2.1 }),
    sprite('', pictures.chest, { at: [-256, 288], scale: 0.84 }),
    node(
      'node_podium',
      {},
      podiumPlace(2, 'power', { at: [-212, 0] }),
      podiumPlace(3, 'power', { at: [212, 0] }),
      podiumPlace(1, 'power', {}),
    ),
  );

const foot = () =>
  node(
    'node_foot',
    { size: [720, FOOT], anchor: [0.5, 0], with: part(Widget, { to: 'screen', bottom: 0 }) },
    land('land_place', { at: [0, FOOT + 60] }),
    scene(),
    sprite('', 'ui/bar/bottom', { at: [0, FOOT / 2], size: [2600, FOOT] }),
    barEnd('bottom'),
    heading('', 422004, { at: [-330, 252], anchor: [0, 0.5], fontSize: 30, color: colour.straw }),
    goodsShelf('goods_reward', { at: [-132, 252], size: 88, step: 98 }),
    planChoice('plan_battle', { at: [-230, 134] }),
    jadeButton('btn_sweeps', 422005, { at: [-14, 134], width: 170 }),
    goldButton('btn_battle', 411602, { at: [212, 134], width: 260 }),
    triesLeft('tries_fights', 422008, { at: [188, 54] }),
  );

export default () => node('goldbossview', { with: part(goldbossview) }, foot(), records(), topBar('top_bar'));
