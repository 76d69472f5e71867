import { INSTRUMENT_ESSENCE } from '#data/goods';
import { instrument } from './balance/curves';
import { instruments, qualityOf } from './balance/instruments';
import { table } from './balance/table';

/** Instruments that the player can buy with essence, the best first. */
const goods = ([6, 5] as const).flatMap((quality) =>
  instruments
    .filter((one) => qualityOf(one) === quality)
    .map(({ id }) => ({ objID: id, currencyValue: [instrument.essence[quality]] })),
);

export default table(
  {
    int: 'ID shopType showTips sort objID objNum limit reset needLevel condType condValue',
    intarray: 'currencyType currencyValue',
    string: 'code',
  },
  () =>
    goods.map((row, i) => ({
      ID: i + 1,
      shopType: 306,
      sort: i + 1,
      objNum: 1,
      currencyType: [INSTRUMENT_ESSENCE],
      ...row,
    })),
);
