import { table } from './balance/table';

/** What the merchant carries for heroes of these levels: an item, how many a lot has, and its regular price. */
const packs = [
  {
    levels: [1, 50],
    lots: [
      [40101, 2, 15],
      [40103, 5, 10],
      [40304, 3, 10],
      [40401, 5, 10],
      [41005, 1, 90],
      [42121, 1, 10],
    ],
  },
  {
    levels: [51, 100],
    lots: [
      [40103, 8, 15],
      [40104, 5, 15],
      [40301, 25, 15],
      [40302, 2, 15],
      [40401, 8, 15],
      [41005, 1, 90],
    ],
  },
  {
    levels: [101, 999],
    lots: [
      [40103, 10, 20],
      [40104, 8, 20],
      [40301, 40, 20],
      [40302, 4, 20],
      [40303, 3, 20],
      [40401, 10, 20],
      [41005, 1, 90],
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
