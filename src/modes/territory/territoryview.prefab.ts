import { Fit } from '#engine/layout/fit';
import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { land } from '#main/landscape/landscape';
import { hero } from '#main/rolemodel/rolemodel';
import { pictures } from '#modes/territory/pictures';
import { stroller } from '#modes/territory/stroller';
import { territoryItem } from '#modes/territory/territoryitem';
import { territoryview } from '#modes/territory/territoryview';
import { colour, largeGoldButton, largeJadeButton, nightText } from '#ui/blocks';
import { DOORS, topBar } from '#ui/views/topbar';

const PLACES = 9;

const place = (i: number) => territoryItem({ at: [((i % 3) - 1) * 218, 372 - Math.floor(i / 3) * 288] });

const count = (name: string, words: string, x: number, letters: number) =>
  sprite(
    name,
    'hud/plate',
    { at: [x, 0], size: [268, 50] },
    nightText(words, '', { at: [0, 1], size: [244, 36], fontSize: 25, bold: true, color: letters }),
  );

export default () =>
  node(
    'territoryview',
    { with: part(territoryview) },
    land('land_place', { at: [0, -520] }),
    node(
      'node_island',
      // All buildings stay visible.
      { with: part(Fit, { top: 600, bottom: -300, above: 158, below: 262 }) },
      sprite('', pictures.island, { at: [0, 40], size: [740, 1120] }),
      node('node_items', {}, ...Array.from({ length: PLACES }, (_, i) => place(i))),
      node('node_beast', { at: [0, 196], scale: 0.36, with: part(stroller, { from: 109 }) }),
      node('node_walker', { at: [0, -112], with: part(stroller, { from: 109 }) }, hero('node_hero', { scale: 0.32 })),
    ),
    node(
      'node_counts',
      { size: [720, 60], with: part(Widget, { to: 'screen', top: 104 }) },
      count('node_build', 'text_build', -202, colour.cream),
      count('node_free', 'text_free', 202, colour.straw),
    ),
    node(
      'node_foot',
      { size: [720, 130], with: part(Widget, { to: 'screen', bottom: DOORS + 6 }) },
      largeJadeButton('btn_1', '生产', { at: [-170, -8] }),
      largeGoldButton('btn_2', '一键收获', { at: [158, -6], width: 330 }),
    ),
    topBar('top_bar'),
  );
