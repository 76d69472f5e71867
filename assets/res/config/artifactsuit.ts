import { passives } from './balance/families';
import { souls } from './balance/souls';
import { table } from './balance/table';

export default table(
  { int: 'ID suitId', string: 'suitIcon buffId suitName suitEffect' },
  souls.map(({ name, icons, passive }, i) => ({
    ID: i + 1,
    suitId: i + 1,
    suitIcon: icons[0],
    // The skill's buff at its last level.
    buffId: `${200 + passive}+3`,
    suitName: name,
    suitEffect: `两件同魂：${passives[passive - 1][1]}`,
  })),
);
