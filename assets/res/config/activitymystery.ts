import {
  CLOTH,
  GRADE_STONE,
  INSTRUMENT_LOT,
  KIN_BLOOD,
  METHOD_PAGE,
  MIND_PAGE,
  PHOENIX_FEATHER,
  SOUL_STONE,
  STAR_STONE,
} from '#data/goods';
import { table } from './balance/table';

/** The merchant's goods for these role levels: an item, how many are in a lot, and the regular price of a lot. */
const packs = [
  {
    levels: [1, 50],
    lots: [
      [GRADE_STONE, 2, 15],
      [STAR_STONE, 5, 10],
      [MIND_PAGE, 3, 10],
      [CLOTH, 5, 10],
      [INSTRUMENT_LOT, 1, 90],
      [42121, 1, 10],
    ],
  },
  {
    levels: [51, 100],
    lots: [
      [STAR_STONE, 8, 15],
      [SOUL_STONE, 5, 15],
      [METHOD_PAGE, 25, 15],
      [KIN_BLOOD, 2, 15],
      [CLOTH, 8, 15],
      [INSTRUMENT_LOT, 1, 90],
    ],
  },
  {
    levels: [101, 999],
    lots: [
      [STAR_STONE, 10, 20],
      [SOUL_STONE, 8, 20],
      [METHOD_PAGE, 40, 20],
      [KIN_BLOOD, 4, 20],
      [PHOENIX_FEATHER, 3, 20],
      [CLOTH, 10, 20],
      [INSTRUMENT_LOT, 1, 90],
    ],
  },
];

/** Larger offers are rarer. */
const sizes = [
  { lots: 1, eventChance: 200 },
  { lots: 2, eventChance: 150 },
  { lots: 3, eventChance: 80 },
  { lots: 5, eventChance: 40 },
  { lots: 10, eventChance: 10 },
];

export default table(
  { int: 'ID minLv maxLv eventType rewardItem rewardNum initialPrice discountedPrice eventChance' },
  () =>
    packs
      .flatMap(({ levels: [minLv, maxLv], lots }) =>
        lots.flatMap(([rewardItem, count, price]) =>
          sizes.map(({ lots: times, eventChance }) => ({
            minLv,
            maxLv,
            eventType: 2,
            rewardItem,
            rewardNum: times * count,
            initialPrice: times * price,
            discountedPrice: (times * price) / 5,
            eventChance,
          })),
        ),
      )
      .map((row, i) => ({ ID: i + 1, ...row })),
);
