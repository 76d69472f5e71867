import { node, part, sprite } from '#engine/prefab';
import { land } from '#main/landscape/landscape';
import { hero } from '#main/rolemodel/rolemodel';
import { worldbosswintip } from '#modes/worldboss/worldbosswintip';
import { colour, heading, nightText, paperText, paperTitle, sheet } from '#ui/blocks';
import { goodsGrid, goodsHeight } from '#ui/lists/goodslist';
import { clickContinue } from '#ui/popups/clickcontinue';

export default () =>
  node(
    'worldbosswintip',
    { with: part(worldbosswintip) },
    land('node_land', { at: [0, 116] }),
    sprite('', 'ui/mask/white', { size: [2600, 2000], color: colour.night, opacity: 120 }),
    sprite('', 'effect/rays', { at: [0, 330], size: [1300, 1300], color: 0xffa24a, opacity: 150 }),
    sprite('', 'effect/glow', { at: [0, 330], size: [780, 780], color: 0xff7a2a, opacity: 170 }),
    node('node_boss', { at: [60, 70], scale: 1.9 }),
    hero('node_hero', { at: [-236, 62], scale: 0.56 }),
    nightText('', 411631, { at: [0, 604], fontSize: 32, bold: true }),
    heading('text_damage', '', {
      ...{ at: [0, 510], size: [680, 130], fontSize: 112 },
      ...{ color: colour.straw, outline: { color: 0x9a4a16, width: 6 } },
    }),
    sprite('', 'ui/panel/large', { at: [0, -184], size: [712, 484] }),
    sprite(
      '',
      'ui/title/ribbon',
      { at: [0, 50], size: [340, 84] },
      nightText('', 411601, { fontSize: 30, bold: true }),
    ),
    sheet(
      '',
      [620, 66],
      { at: [0, -52] },
      paperText('', 411625, { at: [-290, 0], anchor: [0, 0.5], fontSize: 26 }),
      paperText('text_total', '', { at: [290, 0], anchor: [1, 0.5], fontSize: 34, bold: true }),
    ),
    paperTitle('', '结算奖励', { at: [0, -122] }),
    paperText('text_wait', '奖励结算中…', { at: [0, -264], fontSize: 26 }),
    goodsGrid('lv_cell', { at: [0, -276], size: [640, goodsHeight(1.8)] }),
    clickContinue({ at: [0, -520] }),
  );
