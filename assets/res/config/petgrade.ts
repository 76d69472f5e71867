import { TRAINING_PILL } from '#data/goods';
import { ATTACK, DEFENCE, joined, LIFE } from './balance/curves';
import { range, table } from './balance/table';

const nodes = [ATTACK, LIFE, DEFENCE] as const;

/** The steps of each big grade: all but the last light a node. The columns end in the hero's quality. */
export default table(
  {
    int: `ID gradeType gradeTime itemID4..6 itemNum4..6 costGold4..6
      effectType41 effectType51 effectType61 effectValue41 effectValue51 effectValue61`,
  },
  () =>
    range(joined.grades - 1, 0).flatMap((gradeType) =>
      range(joined.steps).map((gradeTime) => ({
        ID: 100 * gradeType + gradeTime,
        gradeType,
        gradeTime,
        ...Object.fromEntries(
          joined.qualities.flatMap((quality) => {
            const pills = joined.gradePills(quality, gradeType);
            const cells: [string, number][] = [
              [`itemID${quality}`, TRAINING_PILL],
              [`itemNum${quality}`, pills],
              [`costGold${quality}`, joined.pillGold * pills],
            ];
            if (gradeTime === joined.steps) return cells;
            const attribute = nodes[(gradeTime - 1) % nodes.length];
            const value = Math.ceil((joined.born(quality)[attribute] * (gradeType + 1)) / 10);
            return [...cells, [`effectType${quality}1`, attribute], [`effectValue${quality}1`, value]];
          }),
        ),
      })),
    ),
);
