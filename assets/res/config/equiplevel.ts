import { GOLD } from '#data/goods';
import { equipment } from './balance/curves';
import { range, table } from './balance/table';

export default table({ int: 'level costId1 costNum1 costId2 costNum2' }, () =>
  range(1500).map((level) =>
    level > 1 ? { level, costId1: GOLD, costNum1: equipment.enhanceGold(level) } : { level },
  ),
);
