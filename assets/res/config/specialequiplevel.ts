import { GOLD } from '#data/goods';
import { ownWeapon } from './balance/curves';
import { range, table } from './balance/table';

export default table({ int: 'lv costItem1..10 costNum1..10' }, () =>
  range(ownWeapon.levels.at(-1)!).map((level) => ({
    lv: level,
    costItem1: 40571,
    costNum1: ownWeapon.essence(level),
    costItem2: GOLD,
    costNum2: ownWeapon.gold(level),
  })),
);
