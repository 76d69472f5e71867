import { souls } from './balance/souls';
import { rowsOf, table } from './balance/table';
import effecttype from './effecttype.json';

const names = new Map(rowsOf('effecttype', effecttype).map(({ ID, name }) => [ID, name]));

export default table({ int: 'ID suitId effectType1 effectValue1', string: 'suitIcon buffId suitName suitEffect' }, () =>
  souls.map(({ name, icons, passive, raises: [effectType1, effectValue1] }, i) => ({
    ID: i + 1,
    suitId: i + 1,
    suitIcon: icons[0],
    // The skill's buff at its last level.
    buffId: `${200 + passive}+3`,
    effectType1,
    effectValue1,
    suitName: name,
    suitEffect: `两件同魂：${names.get(effectType1)}+${effectValue1 / 100}%`,
  })),
);
