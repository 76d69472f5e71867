import { BREAK_PILL, DIAMOND, INSTRUMENT_LOT, KNIGHT_COIN, STAR_STONE } from '#data/goods';
import { bossTeamAt, readFoe, share, teamAt } from './balance/formations';
import { numbered, range, table } from './balance/table';

/** Floors of a land, the last of which has a boss; number of lands. */
const LAND = 10;
const LANDS = 10;

type Goods = readonly [item: number, count: number][];

interface Tower {
  floors: number;
  /** The level of a floor's foes; a hero who has just reached it beats them. */
  levelAt(floor: number): number;
  box(floor: number): Goods;
  sweep?(level: number): Goods;
  /** What the first clearing of a floor gives in addition. */
  prize(floor: number): Goods;
}

/** A side tower gives soul jades of some heroes; those of the last one are prizes. */
const side = (...jades: number[]): Tower => ({
  floors: 100,
  levelAt: (floor) => Math.floor(20 + 0.9 * floor),
  // Three floors a day bring ten jades.
  box: (floor) => [[jades[Math.floor((floor - 1) / LAND) % (jades.length - 1)], floor % 3 === 1 ? 4 : 3]],
  prize: (floor) => (floor % LAND ? [] : [[jades.at(-1)!, 10]]),
});

const towers: Tower[] = [
  {
    floors: 200,
    levelAt: (floor) => Math.floor(17 + 0.45 * floor),
    box: () => [[KNIGHT_COIN, 100]],
    // For one of two sweeps a day.
    sweep: (level) => [
      [STAR_STONE, Math.round(share(STAR_STONE, level) / 2)],
      [KNIGHT_COIN, 150],
    ],
    prize: (floor) => {
      if (floor % LAND === 0) return [[DIAMOND, 15]];
      return floor % 5 === 0
        ? [
            [INSTRUMENT_LOT, 3],
            [BREAK_PILL, 2],
          ]
        : [];
    },
  },
  side(47001, 47004, 47007, 47009),
  side(47002, 47005, 47008, 47010),
  side(47003, 47006, 47011),
];

const goods = (item: string, count: string, list: Goods) => ({
  ...numbered(item, list, ([id]) => id),
  ...numbered(count, list, ([, many]) => many),
});

export default table(
  {
    int: `ID towerType floor monsterID monster1..6 reward1..4 num1..4 cleanReward1..4 cleanNum1..4
      specialReward1..4 specialNum1..4`,
  },
  () =>
    towers.flatMap(({ floors, levelAt, box, sweep, prize }, i) =>
      range(floors).map((floor) => {
        const level = levelAt(floor);
        const land = 1 + (Math.floor((floor - 1) / LAND) % LANDS);
        const team = floor % LAND ? teamAt(level, land, floor + i) : bossTeamAt(level, land);
        const pets = team.filter(Boolean).map((id) => readFoe(id).petID);
        return {
          ...{ ID: 1000 * (i + 1) + floor, towerType: i + 1, floor, monsterID: Math.max(...pets) },
          ...numbered('monster', team),
          ...goods('reward', 'num', box(floor)),
          ...goods('cleanReward', 'cleanNum', sweep?.(level) ?? []),
          ...goods('specialReward', 'specialNum', prize(floor)),
        };
      }),
    ),
);
