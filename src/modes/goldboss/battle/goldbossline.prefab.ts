import { setting } from '#data/tables/setting';
import { node, part, sprite } from '#engine/prefab';
import { BAY, LINE } from '#modes/goldboss/battle/enemyaipart3';
import { goldbossline } from '#modes/goldboss/battle/goldbossline';
import { pictures } from '#modes/goldboss/pictures';
import { colour, nightText } from '#ui/blocks';

/** Between two coins, and between two pieces of the line, px. */
const STEP = 36;
const PIECE = 239;
/** How far the coins lie below the line, px. */
const LOW = 20;

const rope = (x: number, y: number, wide: number) => sprite('', pictures.rope, { at: [x, y + 40], size: [wide, 76] });
const post = (x: number, y: number) => sprite('', 'ground/post', { at: [x, y + 46] });

const coins = () => {
  const count = setting('gold_challenge_MaxescapeNum');
  return Array.from({ length: count }, (_, i) =>
    sprite('coin', pictures.coin, { at: [STEP * (i - (count - 1) / 2), LINE - LOW], size: [38, 38] }),
  );
};

export default () =>
  node(
    'goldbossline',
    { with: part(goldbossline) },
    sprite('', 'effect/glow', { at: [0, LINE - 40], size: [1300, 520], color: 0xffb04a, opacity: 130 }),
    sprite('', 'effect/rays', { at: [0, -370], size: [430, 430], color: colour.straw, opacity: 150 }),
    rope(0, BAY.top, 2 * BAY.half),
    post(-BAY.half, BAY.top),
    post(BAY.half, BAY.top),
    node('node_chest', { at: [0, -376], scale: 0.8 }, sprite('', pictures.chest, { at: [0, 14] })),
    ...[-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) =>
      sprite('', pictures.line, { at: [i * PIECE, LINE - LOW], size: [PIECE + 1, 54] }),
    ),
    node('node_coins', {}, ...coins()),
    ...[-1, 1].flatMap((side) => [
      rope(side * 210, LINE, 160),
      rope(side * 370, LINE, 160),
      post(side * 290, LINE),
      post(side * BAY.half, LINE),
    ]),
    node(
      'node_count',
      { at: [0, LINE - 76] },
      sprite('', 'hud/plate', { size: [150, 50] }),
      nightText('text_count', '', { at: [0, 1], fontSize: 32, bold: true, color: colour.straw }),
    ),
  );
