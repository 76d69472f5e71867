import { button, toggle } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { planChoice } from '#growth/instruments/plans/faqiselnode';
import { cruiseview } from '#modes/cruise/cruiseview';
import { realmMap } from '#modes/cruise/realmmap';
import { bar, colour, goldButton, heading, iconButton, nightText, thinOutline, wholeScreen } from '#ui/blocks';
import { goodsShelf } from '#ui/rewards/goodsshelf';
import { triesLeft } from '#ui/tries/triesleft';
import { DOORS, topBar } from '#ui/views/topbar';

/** The name of the chapter before or after the present one. */
const neighbour = (name: string, x: number, mark: string): Node =>
  button(
    name,
    { at: [x, 0], size: [184, 80] },
    sprite('', 'hud/plate', { size: [172, 54] }),
    sprite('', mark, { at: [-60, 0], size: [32, 32] }),
    heading('text_name', '', { at: [14, 1], size: [116, 40], fontSize: 26 }),
  );

const chapters = () =>
  node(
    'node_chapters',
    { size: [720, 200], with: part(Widget, { to: 'screen', top: 104 }) },
    neighbour('btn_last', -252, 'ui/mark/tick'),
    neighbour('btn_next', 252, 'ui/mark/lock'),
    sprite('', 'ui/title/ribbon', { size: [284, 80] }),
    heading('text_chapter', '', { at: [0, 1], fontSize: 38, color: colour.straw }),
    bar('bar_way', 'gold', { at: [-18, -66], width: 560, height: 34 }),
    nightText('text_way', '', { at: [-18, -66], fontSize: 24, bold: true, outline: thinOutline }),
    // At the end of the way waits the lord of the country.
    iconButton(
      'btn_lord',
      'ui/disc/6',
      { at: [294, -66], size: [104, 104] },
      sprite('img_lord', '', { at: [0, 2], size: [74, 74] }),
      sprite('', 'ui/ring/7', { size: [104, 104] }),
    ),
  );

/** The lord, who has come to meet the player. */
const lord = () =>
  node(
    'node_boss',
    { at: [0, 40] },
    sprite('img_rays', 'effect/rays', { at: [0, 150], size: [760, 760], color: 0xff9a4a }),
    sprite('', 'effect/glow', { at: [0, 140], size: [620, 520], color: 0xff7a2a, opacity: 170 }),
    node('node_lord'),
    heading('text_boss', 400056, { at: [0, -36], fontSize: 40, color: colour.straw }),
    goldButton('btn_boss', 108034, { at: [0, -112], width: 280 }),
  );

const foot = () =>
  node(
    'node_foot',
    { size: [720, 300], with: part(Widget, { to: 'screen', bottom: DOORS - 2 }) },
    node(
      'node_panel',
      {},
      sprite('', 'ui/bar/bottom', { size: [960, 300] }),
      heading('', 108013, { at: [-330, 98], anchor: [0, 0.5], fontSize: 30, color: colour.straw }),
      goodsShelf('goods_rare', { at: [-146, 98], size: 84, step: 92 }),
      planChoice('plan_battle', { at: [-216, 8] }),
      goldButton('btn_start', '前进', { at: [172, 8], width: 340 }),
      toggle(
        'check_ten',
        { at: [-216, -70], size: [228, 80] },
        sprite('', 'ui/check/off', { at: [-88, 0], size: [48, 48] }),
        sprite('mark', 'ui/check/on', { at: [-88, 0], size: [48, 48] }),
        nightText('', 204337, { at: [-52, 0], anchor: [0, 0.5], fontSize: 25, bold: true }),
      ),
      triesLeft('tries_points', 203784, { at: [172, -66] }),
      nightText('text_wait', '', { at: [172, -107], fontSize: 21, outline: thinOutline }),
    ),
  );

export default () =>
  node(
    'cruiseview',
    { with: part(cruiseview) },
    sprite('', 'ui/mask/white', {
      size: [1, 1],
      color: colour.night,
      with: wholeScreen(),
    }),
    realmMap('realm_country'),
    chapters(),
    lord(),
    foot(),
    topBar('top_bar'),
  );
