import { DIAMOND, SOUL_STONE, STAR_STONE, WORLD_COIN } from '#data/goods';
import { chapterAt, shareIn } from './balance/curves';
import { numbered, table } from './balance/table';

/** The last role level of each row. */
const bands = [30, 35, 40, 45, 50, 55, 60, 65, 70, 75, 80, 85, 90, 95, 100, 110, 120, 135, 150, 999];
/** Star stones in the first band, because nobody needs soul stones there. */
const stone = (level: number) => (level <= bands[0] ? STAR_STONE : SOUL_STONE);

/** What a fight with the world boss pays, by role level. */
export default table({ int: 'ID lvMin lvMax reward1..4 num1..4' }, () =>
  bands.map((lvMax, i) => {
    const goods = [
      [WORLD_COIN, 1000],
      [stone(lvMax), shareIn(chapterAt(lvMax), stone(lvMax))],
      [DIAMOND, 10],
    ];
    return {
      ...{ ID: i + 1, lvMin: i ? bands[i - 1] + 1 : 0, lvMax },
      ...numbered('reward', goods, ([id]) => id),
      ...numbered('num', goods, ([, count]) => count),
    };
  }),
);
