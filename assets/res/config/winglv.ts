import { WING_EXPERIENCE } from '#data/goods';
import { rides } from './balance/curves';
import { levels } from './balance/rides';
import { table } from './balance/table';

export default table({ int: 'level costId1 costNum1 costId2 costNum2 effectType1..5 effectValue1..5' }, () =>
  levels(WING_EXPERIENCE, rides.wing),
);
