import { around, type Blow, dash, fan, lines, ring, spot, spread, star, volley } from './blows';

/** Three blows, and the time in ms after which they begin again. */
type Turn = readonly [clock: number, Blow, Blow, Blow];

export interface Boss {
  name: string;
  /** Its figure, `model/boss/<code>`. */
  code: string;
  speed: number;
  radius: number;
  /** What its touch takes from the expected hero's life, in percent. */
  touch: number;
  calm: Turn;
  /** Below half its life. */
  furious: Turn;
}

const boss = (
  name: string,
  code: string,
  [speed, radius, touch]: readonly [number, number, number],
  calm: Turn,
  furious: Turn,
): Boss => ({ name, code, speed, radius, touch, calm, furious });

/** Ring shots whose second volley goes through the gaps of the first. */
const rings = (count: number, speed: number, share: number) =>
  ring(count, speed, share, { again: star(count).map((angle) => angle + 180 / count) });
const fans = (count: number, step: number, speed: number, share: number) =>
  volley(spread(count, step), speed, share, { again: spread(count - 1, step) });

/** By chapter, from 1 on. */
export const bosses: readonly Boss[] = [
  boss(
    '啸月狼王',
    'howler',
    [96, 72, 5],
    [8000, dash(560, 12, 1100), fan(260, 90, 12, 1100), ring(10, 180, 6)],
    [7500, dash(560, 12, 1000, { isTwice: true }), fan(290, 100, 12, 1100), rings(12, 190, 6)],
  ),
  boss(
    '许愿老槐',
    'tree',
    [46, 84, 6],
    [
      8000,
      lines(spread(3, 32), 74, 12, 1000),
      spot(110, 11, 1150, { beside: [-200, 200] }),
      volley(spread(7, 13), 200, 7),
    ],
    [7000, lines(spread(5, 30), 74, 12, 1000), spot(105, 12, 1150, { rain: 14 }), fans(9, 12, 210, 7)],
  ),
  boss(
    '寒潭蛟君',
    'dragon',
    [96, 78, 7],
    [8000, around(250, 17, 1300), volley(spread(3, 30), 170, 9, { turn: 45 }), dash(640, 17, 1050)],
    [
      7500,
      around(280, 17, 1400),
      volley(spread(5, 26), 180, 9, { turn: 45 }),
      dash(640, 17, 1000, { speed: 820, isTwice: true }),
    ],
  ),
  boss(
    '丹炉老怪',
    'furnace',
    [112, 76, 7],
    [8000, spot(105, 15, 1150, { rain: 12 }), fan(420, 48, 17, 1200), ring(12, 210, 8)],
    [7000, spot(105, 15, 1150, { rain: 20 }), fan(440, 44, 17, 1200, { angles: [0, 120, 240] }), rings(10, 210, 8)],
  ),
  boss(
    '白骨将军',
    'general',
    [100, 82, 8],
    [8000, lines(spread(3, 50), 84, 16, 1000), around(230, 16, 1200), volley(spread(5, 18), 240, 8)],
    [
      7500,
      lines([...spread(3, 50), ...spread(4, 50)], 84, 16, 1000, { delays: [0, 0, 0, 1300, 1300, 1300, 1300] }),
      around(280, 16, 1400),
      dash(620, 16, 1050, { speed: 840, isTwice: true }),
    ],
  ),
  boss(
    '云阙鹤仙',
    'crane',
    [118, 70, 7],
    [8000, volley(spread(5, 15), 220, 7), dash(700, 14, 1050, { speed: 900 }), fan(330, 110, 13, 1200)],
    [
      7500,
      fans(7, 14, 220, 7),
      dash(700, 14, 1000, { speed: 900, isTwice: true }),
      fan(350, 70, 13, 1200, { angles: [0, 180] }),
    ],
  ),
  boss(
    '玄冰老龟',
    'tortoise',
    [52, 88, 8],
    [8000, spot(110, 15, 1150, { rain: 14 }), around(270, 17, 1300), volley(spread(4, 34), 160, 9, { turn: 45 })],
    [7000, spot(105, 15, 1150, { rain: 21 }), around(310, 17, 1500), rings(11, 180, 8)],
  ),
  boss(
    '雷泽鼓王',
    'drummer',
    [90, 80, 8],
    [8000, ring(12, 200, 7), spot(120, 16, 1150, { beside: [-220, 220] }), lines(star(4), 90, 16, 1100)],
    [7000, rings(11, 200, 7), spot(110, 16, 1100, { rain: 18 }), lines(star(8), 80, 16, 1200)],
  ),
  boss(
    '幽冥渡者',
    'ferryman',
    [100, 76, 8],
    [
      8000,
      fan(380, 70, 17, 1150),
      volley(spread(4, 40), 165, 9, { turn: 50 }),
      spot(150, 15, 1300, { pull: 110, lasts: 1500 }),
    ],
    [
      7000,
      fan(400, 60, 17, 1150, { angles: [0, 180] }),
      volley(spread(6, 36), 170, 9, { turn: 50 }),
      spot(110, 16, 1150, { rain: 18 }),
    ],
  ),
  boss(
    '昆仑陆吾',
    'luwu',
    [112, 86, 8],
    [8000, dash(660, 17, 1000, { speed: 860 }), lines(star(6), 64, 14, 1150), fan(300, 110, 15, 1100)],
    [7000, dash(660, 17, 950, { speed: 900, isTwice: true }), lines(star(8), 60, 14, 1150), rings(10, 210, 8)],
  ),
];

/**
 * The world boss appears once a day for all players of a server. He never moves, so his fan reaches far beyond his
 * body. In the last half minute he is furious.
 */
export const worldBoss = boss(
  '烛龙',
  'torch',
  [0, 78, 8],
  [7000, spot(120, 14, 1100), ring(12, 190, 6), fan(370, 100, 16, 1100)],
  [5000, spot(120, 14, 1100), rings(12, 190, 6), fan(370, 100, 16, 1100)],
);
/** The world boss's number, after the bosses of the chapters. */
export const WORLD = 11;

/** The number of a boss in `monsterID`. */
export const bossNo = (chapter: number) => 50 + chapter;
