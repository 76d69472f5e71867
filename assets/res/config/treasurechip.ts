import { table } from './balance/table';
import { codeOf, nameOf, treasures } from './balance/treasures';

export default table({ int: 'ID quality', string: 'name code instruction', intarray: 'obtainWay' }, () =>
  treasures.map((one, i) => ({
    ID: 180001 + i,
    name: `${nameOf(one)}碎片`,
    code: codeOf(one),
    instruction: `集齐50个可合成宝物「${nameOf(one)}」。`,
    quality: 5,
    obtainWay: [45, 71],
  })),
);
