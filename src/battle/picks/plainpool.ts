import type { role } from '#battle/role/role';
import { SKILL_TYPE } from '#battle/world/gatherdefine';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';

/** A hero's skills as long as no instruments choose them: the first form of every family that fights. */
const families = () =>
  clientdb.instance
    .rows('skill')
    .filter(({ type, level, skillID }) => type === SKILL_TYPE.zhu_dong && level === 1 && skillID % 10 === 1);

export function firstSkill(): { id: number; level: number } {
  return { id: families()[0].skillID, level: 1 };
}

/** The next levels of up to three skills. */
export function nextSkills(hero: role): Row<'skill'>[] {
  const next = families().map(({ skillID }) =>
    clientdb.instance.getSkillCfg(skillID, hero.skillPart.levelOf(skillID) + 1),
  );
  return next.filter((row) => row !== null).slice(0, 3);
}
