import { scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { nested, node, part, sprite } from '#engine/prefab';
import { land } from '#main/landscape/landscape';
import { stageFace } from '#modes/limitbattle/limitbattlecell';
import { limitbattleview } from '#modes/limitbattle/limitbattleview';
import { colour, goldButton, heading, nightText, stamp } from '#ui/blocks';
import faceicon from '#ui/icons/c_faceicon.prefab';
import { pxlistview } from '#ui/lists/pxlistview';
import { clockPill } from '#ui/rewards/clock';
import { goodsShelf } from '#ui/rewards/goodsshelf';
import { DOORS, topBar } from '#ui/views/topbar';

/** The foes of the stage. */
const guards = () =>
  node(
    'node_scene',
    { at: [0, -60] },
    sprite('', 'effect/glow', { at: [0, 90], size: [620, 420], color: colour.straw, opacity: 90 }),
    node('node_pet', { at: [0, -20] }),
    stamp('img_kill', '已通关', { at: [0, 90], scale: 1.3 }),
    heading('text_stage', '', { at: [0, -84], fontSize: 40, color: colour.straw }),
    nightText('text_power', '', { at: [0, -130], fontSize: 26, bold: true }),
  );

const foot = () =>
  node(
    'node_foot',
    { size: [720, 290], with: part(Widget, { to: 'screen', bottom: DOORS - 4 }) },
    sprite('', 'ui/bar/bottom', { size: [960, 290] }),
    heading('', 401026, { at: [-326, 108], anchor: [0, 0.5], fontSize: 30, color: colour.straw }),
    goodsShelf('goods_prize', { at: [-276, 36], size: 96, step: 106 }),
    heading('', 204148, { at: [30, 108], anchor: [0, 0.5], fontSize: 30, color: colour.straw }),
    nested('node_faceIcon', faceicon, { at: [78, 36], scale: 0.92 }),
    nightText('text_name', '', { at: [140, 36], anchor: [0, 0.5], widest: 200, fontSize: 27, bold: true }),
    goldButton('btn_battle', 117031, { at: [0, -80], width: 320 }),
    nightText('text_done', '本周关卡已全部通关，下周一开启新的挑战', { at: [0, -80], fontSize: 26, bold: true }),
  );

export default () =>
  node(
    'limitbattleview',
    { with: part(limitbattleview) },
    land('land_place', { at: [0, -80] }),
    guards(),
    node(
      'node_ladder',
      { size: [720, 200], with: part(Widget, { to: 'screen', top: 106 }) },
      clockPill('clock_left', { at: [0, 72], width: 400 }),
      scroll('lv_top', {
        ...{ as: pxlistview, cell: stageFace, horizontal: true, vertical: false },
        ...{ spacing: 6, before: 40, after: 40, at: [0, -24], size: [720, 132] },
      }),
    ),
    foot(),
    topBar('top_bar'),
  );
