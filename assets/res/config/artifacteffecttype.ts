import { numbered, range, table } from './balance/table';

/** Effects that a piece may get, each as likely as the others: the main one by suit, the others for all. */
const row = (id: number, effects: number[]) => ({
  id,
  ...numbered('type', effects),
  ...numbered('prob', effects, () => 1000),
});

export default table({ int: 'id type1..18 prob1..18' }, () => [
  ...range(8).map((suit) => row(10000 + suit, range(1006, 1001))),
  row(20001, range(2018, 2001)),
]);
