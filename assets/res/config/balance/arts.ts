import { BUTTON_SKILL_GROWTH, buttonSkills } from './families';

/** The last level that an ultimate or divine skill has. */
export const SKILL_LEVELS = 9;

/** The cells that tables of ultimate and divine skills have in common; `index` counts both from 0 on. */
export function buttonSkill(index: number, level: number, cooldown: number) {
  const [name, damage, text] = buttonSkills[index];
  const factor = Math.round(damage * (1 + BUTTON_SKILL_GROWTH * (level - 1)));
  return {
    lv: level,
    Name: name,
    cd: cooldown,
    // A row of the battle's skills: the skill's number, then its level.
    skillID: 10 * (index < 12 ? 3001 + index : 3101 + index) + level,
    skillDesc: `${text}：伤害${factor}%，冷却${cooldown}秒`,
  };
}
