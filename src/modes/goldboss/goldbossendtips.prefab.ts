import { row } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { land } from '#main/landscape/landscape';
import { hero } from '#main/rolemodel/rolemodel';
import { goldbossendtips } from '#modes/goldboss/goldbossendtips';
import { pictures } from '#modes/goldboss/pictures';
import { colour, heading, nightText, paperText, paperTitle, sheet } from '#ui/blocks';
import { goodsGrid, goodsHeight } from '#ui/lists/goodslist';
import { clickContinue } from '#ui/popups/clickcontinue';

const record = (name: string, title: number, x: number) =>
  sheet(
    '',
    [306, 66],
    { at: [x, -52] },
    paperText('', title, { at: [-136, 0], anchor: [0, 0.5] }),
    paperText(name, '', { at: [136, 0], anchor: [1, 0.5], fontSize: 32, bold: true }),
  );

export default () =>
  node(
    'goldbossendtips',
    { with: part(goldbossendtips) },
    land('node_land', { at: [0, 116] }),
    sprite('', 'ui/mask/white', { size: [2600, 2000], color: colour.night, opacity: 120 }),
    sprite('', 'effect/rays', { at: [0, 330], size: [1300, 1300], color: 0xffd76a, opacity: 150 }),
    sprite('', 'effect/glow', { at: [0, 330], size: [780, 780], color: 0xffc860, opacity: 170 }),
    nightText('', '守住了', { at: [0, 590], fontSize: 32, bold: true }),
    row(
      'node_waves',
      { at: [0, 462], size: [0, 180], spacingX: 12 },
      heading('text_waves', '', { fontSize: 150, color: colour.straw, outline: { color: 0x9a4a16, width: 6 } }),
      node('', { size: [60, 60] }, heading('', 422009, { at: [0, -34], fontSize: 56 })),
    ),
    sprite('', pictures.chest, { at: [150, 182], scale: 1.3 }),
    hero('node_hero', { at: [-90, 96], scale: 0.82 }),
    sprite(
      'node_record',
      'ui/tag/6',
      { at: [-208, 400], size: [210, 66], angle: 10, active: false },
      nightText('', '新纪录', { at: [0, 2], fontSize: 42, bold: true }),
    ),
    sprite('', 'ui/panel/large', { at: [0, -184], size: [712, 484] }),
    sprite(
      '',
      'ui/title/ribbon',
      { at: [0, 50], size: [340, 84] },
      nightText('', 422000, { fontSize: 30, bold: true }),
    ),
    record('text_best', 422002, -157),
    record('text_today', 422003, 157),
    paperTitle('', '结算奖励', { at: [0, -122] }),
    paperText('text_wait', '奖励结算中…', { at: [0, -264], fontSize: 26 }),
    goodsGrid('lv_cell', { at: [0, -276], size: [640, goodsHeight(1.8)] }),
    clickContinue({ at: [0, -520] }),
  );
