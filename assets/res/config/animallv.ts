import { beasts } from './balance/curves';
import { range, table } from './balance/table';

export default table({ int: 'level costId1 costNum1 costId2 costNum2' }, () =>
  range(beasts.levels.at(-1)!).map((level) =>
    level === 1
      ? { level }
      : { level, costId1: 43202, costNum1: beasts.experience(level), costId2: 43001, costNum2: beasts.gold(level) },
  ),
);
