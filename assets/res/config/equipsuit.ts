import { equipment, FOUR, part } from './balance/curves';
import { numbered, range, table } from './balance/table';

const suits = ['青龙', '白虎', '朱雀', '玄武', '麒麟', '鲲鹏'];
const grades = range(equipment.grades);

/** Both lists of a tier hold an entry for each grade. */
export default table(
  { int: 'ID requestNum1..4', string: 'suitName suitName2', intarray: 'effectType1..4 effectValue1..4' },
  () =>
    suits.map((suitName, i) => ({
      ID: i + 1,
      suitName,
      suitName2: suitName.at(-1),
      ...numbered('requestNum', [2, 4, 6, 8]),
      ...numbered('effectType', FOUR, (attribute) => grades.map(() => attribute)),
      ...numbered('effectValue', FOUR, (attribute, tier) =>
        grades.map((grade) => part(attribute, equipment.suit(tier + 1, grade))),
      ),
    })),
);
