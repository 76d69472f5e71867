import { buttonDamage, buttonRow, divineCodes, SKILL_LEVELS, ultimateCodes } from './balance/arts';
import { beastDamage, beasts, STARS } from './balance/beasts';
import { buttonSkills, forms as names, passives } from './balance/families';
import { shareFactor, touchSkill } from './balance/foes';
import { instruments, tints } from './balance/instruments';
import { buffLevel, PASSIVE_FORMS, PASSIVE_LEVELS, passiveText } from './balance/passives';
import { artFights, at, forms, LEVELS, type Skill, schools, skills } from './balance/skills';
import { strikes } from './balance/strikes';
import { range, table } from './balance/table';

const [ACTIVE, PASSIVE, TOUCH] = [1, 2, 3];

/** Text about what a level adds to the one before it. */
function gains({ last, factor, count, foes = 1, triggerTime, size }: Skill, level: number, lastFrom: number): string {
  if (level === lastFrom) return `<color=#a8520f>${last}</color>`;
  const damage = Math.round((at(factor, level) / at(factor, level - 1) - 1) * 100);
  const bullets = level < lastFrom ? at(count, level) - at(count, level - 1) : 0;
  const words = [
    damage >= 5 && `伤害 +${damage}%`,
    bullets > 0 && `数量 +${bullets}`,
    at(foes, level) > at(foes, level - 1) && `目标 +${at(foes, level) - at(foes, level - 1)}`,
    at(triggerTime, level) < at(triggerTime, level - 1) && '更快',
    at(size, level) > at(size, level - 1) && '更大',
  ];
  return words.filter(Boolean).join('　');
}

/** The columns of what a hit of a school brings besides its damage. */
const struck = (school: number, hits: Skill['hits'] = {}, level = 1) => ({
  hurt: schools[school],
  hBuff: Object.keys(hits),
  hRate: Object.values(hits).map((rate) => 100 * at(rate, level)),
});

const hero = () =>
  Object.values(skills).flatMap((skill) => {
    const { no, name, school: faqiType, text, res } = skill;
    const icon = skill.instrument?.icon ?? 'sword-array';
    return forms.slice(0, skill.forms).flatMap((form, i) =>
      range(LEVELS).map((level) => {
        const skillID = 1000 + 10 * no + i + 1;
        const isLast = level >= form.last;
        return {
          ID: 10 * skillID + level,
          skillID,
          level,
          type: ACTIVE,
          name: names[i]! + name,
          desc: level === 1 ? text : `${text}\n${gains(skill, level, form.last)}`,
          folder: 'skill',
          icon: `${icon}@${tints[faqiType]}`,
          faqiType,
          factor: Math.round(100 * at(skill.factor, level) * form.factor),
          fireRes: `fire_${res}`,
          fireId: 10 * (i + 1) + level,
          skillMusic1: res,
          skillMusic3: `hit${faqiType}`,
          skillMusic4: `chime${faqiType}`,
          ...struck(faqiType, { ...skill.hits, ...(isLast && skill.lastHits) }, level),
          sBuff: skill.gives ? [`${skill.gives}+${isLast ? LEVELS : level}`] : [],
        };
      }),
    );
  });

/** The skills of the two buttons. */
const arts = () =>
  [...ultimateCodes, ...divineCodes].flatMap((icon, i) => {
    const { res, school, hits, gives } = artFights[i];
    const [name, , desc] = buttonSkills[i];
    return range(SKILL_LEVELS).map((level) => {
      const ID = buttonRow(i, level);
      return {
        ID,
        skillID: Math.floor(ID / 10),
        level,
        type: ACTIVE,
        name,
        desc,
        folder: i < ultimateCodes.length ? 'jueji' : 'shengong',
        icon,
        faqiType: school,
        factor: 100 * buttonDamage(i, level),
        fireRes: `fire_${res}`,
        fireId: 1,
        skillMusic1: res,
        skillMusic3: `hit${school}`,
        ...struck(school, hits),
        sBuff: gives ? [gives] : [],
      };
    });
  });

const passive = () =>
  passives.flatMap(([name], i) => {
    const no = i + 1;
    const { icon, school } = instruments.find((one) => one.passive === no || one.wakes === no)!;
    return range(PASSIVE_FORMS).flatMap((form) =>
      range(PASSIVE_LEVELS).map((level) => {
        const skillID = 2000 + 10 * no + form;
        return {
          ID: 10 * skillID + level,
          skillID,
          level,
          type: PASSIVE,
          name: names[form - 1]! + name,
          desc: passiveText(no, form, level),
          folder: 'skill',
          icon: `${icon}@${tints[school]}`,
          faqiType: school,
          skillMusic4: `chime${school}`,
          buff: [`${200 + no}+${buffLevel(form, level)}`],
        };
      }),
    );
  });

/** What the touch of a foe does. */
const touches = () =>
  range(12).map((share) => ({
    ID: touchSkill(share),
    skillID: touchSkill(share),
    level: 1,
    type: TOUCH,
    factor: shareFactor(share),
  }));

/** The skills of beasts, with a level for each star. */
const ofBeasts = () =>
  Object.entries(beasts).flatMap(([id, { name, text, icon, res, school, factor, hits, gives }]) =>
    range(STARS).map((level) => {
      const skillID = 4000 + Number(id);
      const damage = beastDamage(factor, level - 1);
      return {
        ...{ ID: 10 * skillID + level, skillID, level, type: ACTIVE, name, folder: 'skill', icon: `${icon}@jade` },
        ...{ faqiType: school, factor: 100 * damage, fireRes: `fire_${res}`, fireId: 1, skillMusic3: `hit${school}` },
        desc: `${text}\n伤害 ${damage}%`,
        ...struck(school, hits),
        ...(gives && { aBuff: [`${gives}+${level}`] }),
      };
    }),
  );

/** The other blows of foes. */
const blows = () =>
  strikes.map(({ ID, skillID, level, blow, isAtFoes }) => ({
    ...{ ID, skillID, level, type: ACTIVE, factor: shareFactor(blow.share), fireRes: `foe_${blow.fire}`, fireId: ID },
    ...(isAtFoes
      ? { fireTarget: 1, hBuff: ['309+1'] }
      : { hBuff: blow.hits ? [blow.hits] : [], sBuff: blow.gives ? [blow.gives] : [] }),
  }));

export default table(
  {
    int: 'ID skillID level type factor faqiType fireId fireTarget weaponType littletype forceNeed',
    string: 'hurt name desc folder icon fireRes skillMusic1..4',
    stringarray: 'buff sBuff aBuff eBuff hBuff oBuff',
    intarray: 'sRate aRate eRate hRate oRate',
  },
  () => [...hero(), ...arts(), ...passive(), ...touches(), ...ofBeasts(), ...blows()],
);
