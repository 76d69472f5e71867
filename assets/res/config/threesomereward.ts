import { BREAK_PILL, DIAMOND, INSTRUMENT_LOT } from '#data/goods';
import { numbered, range, table } from './balance/table';
import { chapters } from './map';

type Goods = readonly (readonly [id: number, count: number])[];

const reward = (goods: Goods) => ({
  ...numbered('reward', goods, ([id]) => id),
  ...numbered('rewardNum', goods, ([, count]) => count),
});

/** For everybody when all players together have cleared a level so often, and for each player who has cleared it. */
export default table({ int: 'ID reward1..4 rewardNum1..4 needNumber', string: 'desc' }, () => [
  ...range(chapters.length).map((level) => ({
    ...{ ID: level, needNumber: 100 * level, desc: '全服累计通关{0}次' },
    ...reward([
      [INSTRUMENT_LOT, 3],
      [BREAK_PILL, 5],
    ]),
  })),
  ...range(chapters.length).map((level) => ({
    ...{ ID: 100 + level, desc: '个人通关本关' },
    ...reward([
      [INSTRUMENT_LOT, 5],
      [DIAMOND, 15],
    ]),
  })),
]);
