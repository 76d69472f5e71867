import { actives, forms, passives } from './balance/families';
import { shareFactor, touchSkill } from './balance/foes';
import { instruments } from './balance/instruments';
import { buffLevel, PASSIVE_FORMS, PASSIVE_LEVELS, passiveText } from './balance/passives';
import { fights, formFactors } from './balance/skills';
import { range, table } from './balance/table';

const [ACTIVE, PASSIVE, TOUCH] = [1, 2, 3];
/** Icons in the colours of the schools, 1 metal to 5 earth. */
const tints = ['', 'gold', 'jade', 'blue', 'red', 'amber'];

const hero = Object.entries(fights).flatMap(([no, { res, factor, hBuff, hRate }]) => {
  const [name, faqiType, desc] = actives[Number(no) - 1]!;
  return formFactors.flatMap((strength, i) =>
    factor.map((percent, at) => {
      const skillID = 1000 + 10 * Number(no) + i + 1;
      const level = at + 1;
      return {
        ID: 10 * skillID + level,
        skillID,
        level,
        type: ACTIVE,
        name: forms[i]! + name,
        desc,
        faqiType,
        factor: Math.round(100 * percent * strength),
        fireRes: `fire_${res}`,
        fireId: 10 * (i + 1) + level,
        hBuff,
        hRate: hRate && [hRate[at]],
      };
    }),
  );
});

const passive = passives.flatMap(([name], i) => {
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
        name: forms[form - 1]! + name,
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

/** Foes strike whom they touch. */
const touches = range(12).map((share) => ({
  ID: touchSkill(share),
  skillID: touchSkill(share),
  level: 1,
  type: TOUCH,
  factor: shareFactor(share),
}));

export default table(
  {
    int: 'ID skillID level type factor faqiType fireId fireTarget weaponType littletype forceNeed',
    string: 'hurt name desc folder icon fireRes skillMusic1..4',
    stringarray: 'buff sBuff aBuff eBuff hBuff oBuff',
    intarray: 'sRate aRate eRate hRate oRate',
  },
  [...hero, ...passive, ...touches],
);
