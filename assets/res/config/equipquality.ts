import { GRADE_STONE } from '#data/goods';
import { equipment, slotAttributes } from './balance/curves';
import { range, table } from './balance/table';

/** Quality levels of each stage, which is the colour. */
const stages = [4, 7, 10, 13, 16, 19, 1];
const levels = stages.flatMap((length, stage) => range(length).map((step) => ({ stage: stage + 1, step: step - 1 })));

export default table(
  { int: 'ID equipType qualityLv qualityStage qualityStageLv basePer arrachPer costId1 costNum101..120' },
  () =>
    slotAttributes.flatMap((_, slot) =>
      levels.map(({ stage, step }, quality) => ({
        ID: 100 * (slot + 1) + quality,
        equipType: slot + 1,
        qualityLv: quality,
        qualityStage: stage,
        qualityStageLv: step,
        basePer: equipment.qualityBonus(quality),
        arrachPer: equipment.extraScale(quality),
        ...(quality && {
          costId1: GRADE_STONE,
          // The columns are named `costNum1` and two digits for the grade.
          ...Object.fromEntries(
            range(equipment.grades).map((grade) => [`costNum${100 + grade}`, equipment.qualityStones(quality, grade)]),
          ),
        }),
      })),
    ),
);
