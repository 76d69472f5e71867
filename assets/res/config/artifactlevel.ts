import { artifacts } from './balance/curves';
import { range, table } from './balance/table';

export default table({ int: 'level useGold3..6 useExp3..6 recastExp3..6' }, () =>
  range(20).map((level) => ({
    level,
    ...Object.fromEntries(
      range(6, 3).flatMap((quality) => [
        [`useGold${quality}`, artifacts.gold(quality, level)],
        [`useExp${quality}`, artifacts.experience(quality, level)],
        [`recastExp${quality}`, 0.8 * artifacts.experience(quality, level)],
      ]),
    ),
  })),
);
