import { WORLD_COIN } from '#data/goods';
import { table } from './balance/table';

/** The last place of each row, and how many coins of the world boss its players get. */
const players = [
  [1, 2000],
  [2, 1700],
  [3, 1400],
  [10, 1000],
  [20, 700],
  [50, 400],
  [100, 200],
];
const guilds = [
  [1, 600],
  [2, 500],
  [3, 400],
  [10, 300],
  [20, 200],
];

/** By letter, for players (1) and for all of a guild (2). */
export default table({ int: 'ID type rankMin rankMax reward1..4 num1..4' }, () =>
  [players, guilds].flatMap((places, i) =>
    places.map(([rankMax, num1], k) => ({
      ...{
        ID: 100 * i + k + 1,
        type: i + 1,
        rankMin: k ? places[k - 1][0] + 1 : 1,
        rankMax,
        reward1: WORLD_COIN,
        num1,
      },
    })),
  ),
);
