import { BEAST_EXPERIENCE } from '#data/goods';
import { beasts } from './balance/curves';
import { range, table } from './balance/table';

export default table({ int: 'level costId1 costNum1 costId2 costNum2' }, () =>
  range(beasts.levels.at(-1)!).map((level) =>
    level === 1
      ? { level }
      : {
          level,
          costId1: BEAST_EXPERIENCE,
          costNum1: beasts.experience(level),
        },
  ),
);
