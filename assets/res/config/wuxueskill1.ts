import { buttonSkill, SKILL_LEVELS, ultimateCodes } from './balance/arts';
import { arts, FOUR, parts } from './balance/curves';
import { range, table } from './balance/table';

/** Cooldowns of the skills that protect; those of the others get ten seconds shorter with each level. */
const fixedCooldowns: Record<number, number> = { 3: 120, 4: 120, 5: 60 };

export default table(
  {
    int: `ID wuxueId lv forceNeed skillID ItemId ItemNum conditionRoleLv unlockItem unlockItemNum conditionMap`,
    number: 'cd',
    string: 'Name code skillDesc',
    intarray: 'effectType effectValue',
  },
  () =>
    ultimateCodes.flatMap((code, i) =>
      range(SKILL_LEVELS).map((level) => ({
        ID: 100 * (i + 1) + level,
        wuxueId: 3001 + i,
        ...buttonSkill(i, level, fixedCooldowns[i] ?? 130 - 10 * level),
        code,
        forceNeed: i < 6 ? 30 : 40,
        effectType: FOUR,
        effectValue: parts(arts.ultimate(i, level)),
        ...(level > 1
          ? { ItemId: 45201 + i, ItemNum: arts.ultimateNotes(i, level) }
          : { unlockItem: 45301 + i, unlockItemNum: 1, conditionMap: arts.ultimateStage(i) }),
      })),
    ),
);
