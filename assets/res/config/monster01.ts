import artifactmapdata from './artifactmapdata';
import { foesIn, readFoe } from './balance/formations';
import { table } from './balance/table';
import conditionmapdata from './conditionmapdata';
import dailymapdata from './dailymapdata';
import guildfightboss from './guildfightboss';
import towerchallenge from './towerchallenge';
import zhenfamapdata from './zhenfamapdata';

/** The foes whom these tables name; a mode adds its own. */
const named = foesIn([
  ...artifactmapdata,
  ...conditionmapdata,
  ...dailymapdata,
  ...guildfightboss,
  ...towerchallenge,
  ...zhenfamapdata,
]);

export default table(
  { int: 'ID level petID', stringarray: 'buffList' },
  [...new Set(named)].sort((a, b) => a - b).map(readFoe),
);
