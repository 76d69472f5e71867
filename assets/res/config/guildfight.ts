import { formationLevel } from './balance/expected';
import { table } from './balance/table';
import { bossLevels } from './guildfightboss';

/** Damage that opens the boxes, in plain blows of a hero at the boss's level. */
const BLOWS = [5, 20, 45, 70, 95, 125, 190, 400];

export default table({ int: 'ID dmgMin' }, () =>
  bossLevels.flatMap((level, boss) =>
    BLOWS.map((blows, box) => ({ ID: 100 * (boss + 1) + box + 1, dmgMin: blows * formationLevel(level).hp })),
  ),
);
