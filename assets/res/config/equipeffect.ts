import { slotAttributes } from './balance/curves';
import { table } from './balance/table';

const growTypes = { base: 1, star: 2, soul: 3 };

export default table({ int: 'slotType growType effectType1..4' }, () =>
  slotAttributes.flatMap((effectType1, slot) =>
    Object.values(growTypes).map((growType) => ({ slotType: slot + 1, growType, effectType1 })),
  ),
);
