import { ATTACK, DEFENCE, instrument, LIFE, parts, RECOVERY } from './balance/curves';
import { forms, passives } from './balance/families';
import { instruments, qualityOf } from './balance/instruments';
import { skills } from './balance/skills';
import { range, table } from './balance/table';

interface Skill {
  /** 1 active, 2 passive. */
  kind: 1 | 2;
  family: number;
  form: number;
}

/** From these stars on a skill has its next form. */
const activeForms = [0, 5, 10, 15];
const passiveForms = [0, 4, 8];
const wokenForms: Record<number, number[]> = { 6: [12, 16], 8: [12, 15, 18] };
/** At their last star two instruments get a skill that no other has, each in its own form. */
const SWORD_RAIN = 36;
const swordRain = [237001, 237002];

const reached = (stars: number[], star: number) => stars.filter((from) => star >= from).length;

function skillAt({ id, active, passive, wakes }: (typeof instruments)[number], quality: number, star: number): Skill {
  if (active) {
    if (star === instrument.stars && swordRain.includes(id)) {
      return { kind: 1, family: SWORD_RAIN, form: 1 + swordRain.indexOf(id) };
    }
    return { kind: 1, family: active, form: reached(activeForms, star) };
  }
  const woken = wakes ? reached(wokenForms[quality], star) : 0;
  return woken
    ? { kind: 2, family: wakes!, form: woken }
    : { kind: 2, family: passive!, form: reached(passiveForms, star) };
}

const nameOf = ({ kind, family, form }: Skill) =>
  forms[form - 1] + (kind === 1 ? skills[family].name : passives[family - 1][0]);
const textOf = ({ kind, family }: Skill) => (kind === 1 ? skills[family].text : passives[family - 1][1]);

/** What a form adds to the first one. */
const gains = {
  1: ['', '伤害 +12%', '伤害 +12%，范围 +15%', '伤害 +30%，范围 +15%，五级即得终式'],
  2: ['', '效果 +20%', '效果 +40%'],
};

function announce(skill: Skill, before: Skill): string {
  const gain = gains[skill.kind][skill.form - 1];
  if (gain) return `招式升为「${nameOf(skill)}」：${gain}`;
  const kept = skill.kind === 2 ? `，「${nameOf(before)}」化为常驻之力` : '';
  return `招式觉醒为「${nameOf(skill)}」${kept}`;
}

/** The buff that stays when another passive skill replaces the first one: the first one's last form at level 2. */
const standing = (family: number) => `${200 + family}+8`;

export default table(
  {
    int: 'faqiID faqiLv costNum faqiSkill1..2',
    intarray: 'effectType effectValue',
    string: 'faqiBuff instruction skillInstruction',
  },
  () =>
    instruments.flatMap((one, i) => {
      const quality = qualityOf(one);
      // Screens have room for two attributes, so each instrument raises two, by twice as much.
      const attributes = i % 2 ? ([LIFE, RECOVERY] as const) : ([ATTACK, DEFENCE] as const);
      return range(instrument.stars, 0).map((star) => {
        const skill = skillAt(one, quality, star);
        const before = skillAt(one, quality, Math.max(0, star - 1));
        const isNew = nameOf(skill) !== nameOf(before);
        return {
          faqiID: one.id,
          faqiLv: star,
          costNum: instrument.draws(quality, star),
          effectType: attributes,
          effectValue: parts(2 * instrument.sets(quality, star), attributes),
          [`faqiSkill${skill.kind}`]: 10 * (1000 * skill.kind + 10 * skill.family + skill.form) + 1,
          faqiBuff: skill.family === one.wakes ? standing(one.passive!) : '',
          instruction: isNew ? announce(skill, before) : '',
          skillInstruction: `${nameOf(skill)}：${textOf(skill)}`,
        };
      });
    }),
);
