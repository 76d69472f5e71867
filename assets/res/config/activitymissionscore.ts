import { table } from './balance/table';

/** First and last role level of each band, and the experience of its second box. */
const bands = [
  [1, 30, 10000],
  [31, 50, 15000],
  [51, 100, 20000],
  [101, 999, 20000],
];

const boxes = (experience: number) => [
  {
    key: 30,
    score: 30,
    goods: [
      [43101, 10000],
      [40002, 10],
      [43001, 15000],
      [41005, 5],
    ],
  },
  {
    key: 60,
    score: 50,
    goods: [
      [43101, experience],
      [41001, 1],
      [41002, 1],
      [41005, 5],
    ],
  },
  {
    key: 90,
    score: 70,
    goods: [
      [43101, 20000],
      [40101, 40],
      [41002, 1],
      [41005, 10],
    ],
  },
  {
    key: 100,
    score: 100,
    goods: [
      [43101, 30000],
      [41003, 1],
      [41002, 2],
      [41005, 10],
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
