import {
  BEAST_CAGE,
  BREAK_PILL,
  CHEST_KEY,
  EXPERIENCE,
  GEAR_KEY,
  GOLD,
  GRADE_STONE,
  INSTRUMENT_LOT,
} from '#data/goods';
import { table } from './balance/table';

/** First and last role level of each band, and the experience of its second box. */
const bands = [
  [1, 30, 10000],
  [31, 50, 25000],
  [51, 100, 40000],
  [101, 999, 40000],
];

const boxes = (experience: number) => [
  {
    key: 30,
    score: 30,
    goods: [
      [EXPERIENCE, 9000],
      [BREAK_PILL, 3],
      [GOLD, 2000],
      [INSTRUMENT_LOT, 1],
    ],
  },
  {
    key: 60,
    score: 50,
    goods: [
      [EXPERIENCE, experience],
      [BEAST_CAGE, 1],
      [CHEST_KEY, 1],
      [INSTRUMENT_LOT, 1],
    ],
  },
  {
    key: 90,
    score: 70,
    goods: [
      [EXPERIENCE, 15000],
      [GRADE_STONE, 5],
      [CHEST_KEY, 1],
      [INSTRUMENT_LOT, 2],
    ],
  },
  {
    key: 100,
    score: 100,
    goods: [
      [EXPERIENCE, 15000],
      [GEAR_KEY, 1],
      [CHEST_KEY, 1],
      [INSTRUMENT_LOT, 2],
    ],
  },
];

export default table({ int: 'ID index levelMin levelMax score', intarray: 'awardObjID awardObjNum' }, () =>
  bands.flatMap(([levelMin, levelMax, experience]) =>
    boxes(experience).map(({ key, score, goods }, i) => ({
      ID: 1000 * levelMin + key,
      index: i + 1,
      levelMin,
      levelMax,
      score,
      awardObjID: goods.map(([id]) => id),
      awardObjNum: goods.map(([, count]) => count),
    })),
  ),
);
