import { CULTIVATION } from '#data/goods';
import { realm } from './balance/curves';
import { range, table } from './balance/table';

/** Two short realms of three layers a stage, then ten long ones of nine. */
const layers = () =>
  range(36).flatMap((stage) =>
    range(stage <= 6 ? 3 : 9).map((layer) => ({
      phase: Math.ceil(stage / 3),
      stageBig: 1 + ((stage - 1) % 3),
      stageSmall: layer,
      condition1: 8 * (stage - 1),
      condition2: stage - 1,
    })),
  );

export default table(
  {
    int: `level phase stageBig stageSmall times costId1 costNum1 costId2 costNum2 effectType1 effectValue1
      condition1 condition2`,
  },
  () =>
    layers().map((layer, i) => {
      const { attribute, first, more } = realm.steps[i % 3];
      return {
        ...layer,
        level: i + 1,
        times: i < 3 ? 16 : 24,
        costId1: CULTIVATION,
        costNum1: realm.stepCost(i + 1),
        effectType1: attribute,
        effectValue1: Math.round(first + more * Math.max(0, i - 2)),
      };
    }),
);
