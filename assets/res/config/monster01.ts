import artifactmapdata from './artifactmapdata';
import { foesIn, readFoe } from './balance/formations';
import { contentOf, table } from './balance/table';
import conditionmapdata from './conditionmapdata';
import dailymapdata from './dailymapdata';
import guildfightboss from './guildfightboss';
import towerchallenge from './towerchallenge';
import zhenfamapdata from './zhenfamapdata';

/** Whose foes stand there; a mode adds its own. */
const tables = [artifactmapdata, conditionmapdata, dailymapdata, guildfightboss, towerchallenge, zhenfamapdata];

export default table({ int: 'ID level petID', stringarray: 'buffList' }, () =>
  [...new Set(foesIn(tables.flatMap(contentOf)))].sort((a, b) => a - b).map(readFoe),
);
