import { equipment, FOUR, parts } from './balance/curves';
import { numbered, range, table } from './balance/table';

/** Number of stages, and by how many levels all four pieces must rise for each. */
const masters = [
  { kind: 1, stages: 100, step: 10 },
  { kind: 3, stages: 30, step: 2 },
  { kind: 4, stages: 20, step: 1 },
] as const;

export default table({ int: 'ID masterType typeLv level effectType1..4 effectValue1..4' }, () =>
  masters.flatMap(({ kind, stages, step }) =>
    range(stages).map((stage) => ({
      ID: 1000 * kind + stage,
      masterType: kind,
      typeLv: stage,
      level: step * stage,
      ...numbered('effectType', FOUR),
      ...numbered('effectValue', parts(equipment.masters[kind](stage))),
    })),
  ),
);
