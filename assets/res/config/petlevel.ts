import { joined } from './balance/curves';
import { range, table } from './balance/table';

/** The price of each level; the columns end in the hero's quality. */
export default table({ int: 'level exp4..6 gold4..6', number: 'culture' }, () =>
  range(joined.levels).map((level) => ({
    level,
    culture: joined.coefficient(level),
    ...Object.fromEntries(
      joined.qualities.flatMap((quality) => {
        const pills = joined.levelPills(quality, level - 1);
        return [
          [`exp${quality}`, pills],
          [`gold${quality}`, joined.pillGold * pills],
        ];
      }),
    ),
  })),
);
