import { Fit } from '#engine/layout/fit';
import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { breakbattleview } from '#modes/breakbattle/breakbattleview';
import { pictures } from '#modes/duels/pictures';
import { rivalStage } from '#modes/duels/rivalstage';
import { barEnd, colour, heading, jadeButton, nightText } from '#ui/blocks';
import { progressBoxes } from '#ui/boxes/progressboxes';
import { pricedButton } from '#ui/icons/pricetag';
import { triesLeft } from '#ui/tries/triesleft';
import { TOP_BAR, topBar } from '#ui/views/topbar';

/** Heights of the season below the bar, and of the foot. */
const [SEASON, FOOT] = [146, 112];
const left = { anchor: [0, 0.5], size: [136, 48] } as const;

export default () =>
  node(
    'breakbattleview',
    { with: part(breakbattleview) },
    node(
      'node_stage',
      { with: part(Fit, { top: 360, bottom: -564, above: TOP_BAR + SEASON, below: FOOT }) },
      sprite('img_ground', pictures.moonlight, { at: [0, 36] }),
      rivalStage('rivals_all'),
      triesLeft('tries_fights', 124033, { at: [0, -536], scale: 0.86 }),
    ),
    node(
      'node_season',
      { size: [720, SEASON], with: part(Widget, { to: 'screen', top: TOP_BAR }) },
      sprite('', 'ui/panel/dark', { size: [960, SEASON] }),
      heading('text_rank', '', { ...left, at: [-342, 26], fontSize: 38, color: colour.straw }),
      nightText('text_score', '', { ...left, at: [-342, -20], fontSize: 24, bold: true }),
      progressBoxes('boxes_score', 5, 500, { at: [62, 18] }),
    ),
    node(
      'node_foot',
      { size: [720, FOOT], with: part(Widget, { to: 'screen', bottom: 0 }) },
      sprite('', 'ui/bar/bottom', { size: [960, FOOT] }),
      barEnd('bottom', -FOOT / 2),
      jadeButton('btn_rankaward', '奖励', { at: [-270, 0], width: 150 }),
      jadeButton('btn_shop', '商店', { at: [-112, 0], width: 150 }),
      nightText('text_overRefresh', '', { at: [48, 0], size: [154, 28], fontSize: 21 }),
      pricedButton('btn_refresh', 111040, 'jade', 'price_refresh', { at: [240, 2], width: 210, height: 96 }),
    ),
    topBar('top_bar'),
  );
