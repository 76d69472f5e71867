import { table } from './balance/table';

/** What the merchant carries for heroes of these levels: an item, how many a lot has, and its regular price. */
const packs = [
  {
    levels: [1, 50],
    lots: [
      [40101, 2, 25],
      [40103, 10, 25],
      [40304, 5, 25],
      [40401, 10, 25],
      [41005, 1, 100],
      [42121, 2, 25],
    ],
  },
  {
    levels: [51, 100],
    lots: [
      [40103, 15, 25],
      [40104, 8, 25],
      [40301, 40, 25],
      [40302, 4, 25],
      [40401, 15, 25],
      [41005, 1, 100],
    ],
  },
  {
    levels: [101, 999],
    lots: [
      [40103, 20, 25],
      [40104, 12, 25],
      [40301, 60, 25],
      [40302, 6, 25],
      [40303, 4, 25],
      [40401, 20, 25],
      [41005, 1, 100],
    ],
  },
];

/** The more lots at once, the seldomer. */
const sizes = [
  { lots: 1, eventChance: 200 },
  { lots: 2, eventChance: 150 },
  { lots: 3, eventChance: 80 },
  { lots: 5, eventChance: 40 },
  { lots: 10, eventChance: 10 },
];

export default table(
  { int: 'ID minLv maxLv eventType rewardItem rewardNum initialPrice discountedPrice eventChance' },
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
