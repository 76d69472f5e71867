import { buttonSkill, divineCodes, SKILL_LEVELS } from './balance/arts';
import { arts, FOUR, parts } from './balance/curves';
import { range, table } from './balance/table';

/** Each needs three ultimate skills at level 1. After that its level follows from theirs. */
export default table(
  {
    int: 'ID wuxueId lv forceNeed skillID',
    number: 'cd',
    string: 'Name code skillDesc',
    intarray: 'effectType effectValue needSkillId needSkillLv',
  },
  () =>
    divineCodes.flatMap((code, i) =>
      range(SKILL_LEVELS).map((level) => ({
        ID: 100 * (i + 1) + level,
        wuxueId: 4001 + i,
        ...buttonSkill(12 + i, level, 130 - 10 * level),
        code,
        forceNeed: 50,
        effectType: FOUR,
        effectValue: parts(arts.divine(level)),
        needSkillId: range(3).map((n) => 3000 + 3 * i + n),
        needSkillLv: level > 1 ? [] : [1, 1, 1],
      })),
    ),
);
