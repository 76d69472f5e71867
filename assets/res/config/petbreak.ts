import { BREAK_PILL } from '#data/goods';
import { realm } from './balance/curves';
import { range, table } from './balance/table';

export default table({ int: 'level costId1 costNum1 costId2 costNum2 effectType effectValue' }, () =>
  range(280).map((level) => {
    const stage = Math.floor((level - 1) / 8);
    const [effectType, value] = realm.gains[(level - 1) % 8];
    return {
      level,
      costId1: BREAK_PILL,
      costNum1: realm.pills(stage),
      effectType,
      effectValue: effectType === 1003 ? value : value * (1 + stage),
    };
  }),
);
