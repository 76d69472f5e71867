import { BUTTON_SKILL_GROWTH, buttonSkills } from './families';

/** The last level that an ultimate or divine skill has. */
export const SKILL_LEVELS = 9;

/** Their drawings, in the order of `buttonSkills`. */
export const ultimateCodes = [
  ...['sword-slice', 'thunder-struck', 'frozen-block', 'bell-shield', 'healing', 'tornado'],
  ...['burning-meteor', 'thor-fist', 'spinning-blades', 'earth-crack', 'poison-gas', 'flaming-claw'],
];
export const divineCodes = ['fragmented-sword', 'fire-ray', 'big-wave', 'extraction-orb'];

/** Damage in percent; `index` counts both kinds from 0 on. */
export const buttonDamage = (index: number, level: number): number =>
  Math.round(buttonSkills[index][1] * (1 + BUTTON_SKILL_GROWTH * (level - 1)));

/** Its row among the battle's skills: the skill's number, then its level. */
export const buttonRow = (index: number, level: number): number =>
  10 * (index < ultimateCodes.length ? 3001 + index : 3101 + index) + level;

/** The cells that tables of ultimate and divine skills have in common. */
export function buttonSkill(index: number, level: number, cooldown: number) {
  const [name, , text] = buttonSkills[index];
  return {
    lv: level,
    Name: name,
    cd: cooldown,
    skillID: buttonRow(index, level),
    skillDesc: `${text}：伤害${buttonDamage(index, level)}%，冷却${cooldown}秒`,
  };
}
