import { equipment, FOUR, part } from './balance/curves';
import { numbered, range, table } from './balance/table';

const grades = range(equipment.grades);
/** Critical rate, critical damage, damage to bosses, cooldown. */
const rates = [1003, 1005, 1028, 1034];

export default table({ int: 'ID effectType effectValue1..20' }, () => [
  ...FOUR.map((effectType, i) => ({
    ID: 1 + i,
    effectType,
    ...numbered('effectValue', grades, (grade) => part(effectType, equipment.extra(grade))),
  })),
  ...rates.map((effectType, i) => ({
    ID: 5 + i,
    effectType,
    ...numbered('effectValue', grades, equipment.extraRate),
  })),
]);
