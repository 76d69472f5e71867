import { diamondGoods } from './balance/goods';
import { table } from './balance/table';

/** Factors for the price, by how often the goods were bought today. */
const steps = [
  { timeMin: 1, timeMax: 2, factor: 1 },
  { timeMin: 3, timeMax: 5, factor: 1.5 },
  { timeMin: 6, timeMax: 0, factor: 2 },
];

export default table({ int: 'id jdIndex timeMin timeMax diamond' }, () =>
  diamondGoods.flatMap(({ diamonds, daily }, i) =>
    (daily ? steps : [{ timeMin: 1, timeMax: 0, factor: 1 }]).map(({ timeMin, timeMax, factor }, step) => ({
      id: 10 * (i + 1) + step,
      jdIndex: i + 1,
      timeMin,
      timeMax,
      diamond: Math.ceil(factor * diamonds),
    })),
  ),
);
