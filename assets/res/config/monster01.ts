import { roleLevels } from './balance/curves';
import { fighters, foeAt, readFoe } from './balance/formations';
import { range, table } from './balance/table';

/** All who can stand in a formation battle, at every level. */
export default table({ int: 'ID level petID', stringarray: 'buffList' }, () =>
  range(roleLevels).flatMap((level) => fighters.map((pet) => readFoe(foeAt(level, pet)))),
);
