import { ksttips } from '#battle/mainline/ksttips';
import { button, row, toggle } from '#engine/build';
import { part, sprite } from '#engine/prefab';
import { bar, colour, jadeButton, paperText, sheet } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const box = (points: number, i: number) =>
  button(
    `box_${i + 1}`,
    { size: [120, 140] },
    sprite('no_can', 'icon/item/locked-chest@brown', { at: [0, 14], size: [88, 88], opacity: 120 }),
    sprite(
      'can',
      'effect/glow',
      { at: [0, 14], size: [150, 150], color: colour.gold, active: false },
      sprite('', 'figure/locked-chest@amber', { size: [96, 96] }),
    ),
    sprite(
      'ed',
      'icon/item/open-treasure-chest@brown',
      { at: [0, 14], size: [88, 88], active: false },
      sprite('', 'ui/mark/done', { size: [84, 84] }),
    ),
    paperText('', String(points), { at: [0, -52], fontSize: 26, bold: true }),
  );

export default () =>
  popup(
    'ksttips',
    part(ksttips),
    { size: 'large', height: 640, title: '侠义之道' },
    paperText('text_count', '', { at: [0, 216], fontSize: 32, bold: true }),
    bar('bar_count', 'gold', { at: [0, 176], width: 540 }),
    paperText('', '24:00重置', { at: [270, 216], anchor: [1, 0.5], fontSize: 20 }),
    sheet('', [600, 176], { at: [0, 62] }),
    row('node_center', { at: [0, 62], size: [0, 140], spacingX: 22 }, ...[30, 60, 90, 100].map(box)),
    paperText('text_tips', 428001, { at: [0, -64], size: [590, 0], overflow: 'wrap', align: 'left', fontSize: 22 }),
    paperText('', '与低于自身10%战力的玩家组队共同通关章节可获得对应的侠义值', {
      at: [0, -124],
      size: [590, 0],
      overflow: 'wrap',
      align: 'left',
      fontSize: 22,
    }),
    toggle(
      'check_gou',
      { at: [-230, -196], size: [80, 80] },
      sprite('', 'ui/check/off'),
      sprite('mark', 'ui/check/on'),
    ),
    paperText('', '组队不消耗体力，仅获得侠义值', { at: [-196, -196], anchor: [0, 0.5], fontSize: 24 }),
    jadeButton('btn_shop', '侠义商店', { at: [0, -262] }),
  );
