import { roleLevels } from './balance/curves';
import { range, table } from './balance/table';

/** Strengths for who stands in `multipleteam`, one for each level. */
export default table({ int: 'attrlvid speciallv lv awakelv speed level suitId', stringarray: 'buffList' }, () =>
  range(roleLevels).map((level) => ({ attrlvid: level, level })),
);
