import { shareFactor, touchSkill } from './balance/foes';
import { actives, forms } from './balance/skills';
import { range, table } from './balance/table';

const [ACTIVE, TOUCH] = [1, 3];

const hero = actives.flatMap(({ no, name, res, factor, hRate, ...skill }) =>
  forms.flatMap((form, i) =>
    factor.map((percent, at) => {
      const skillID = 1000 + 10 * no + i + 1;
      const level = at + 1;
      return {
        ...skill,
        ID: 10 * skillID + level,
        skillID,
        level,
        type: ACTIVE,
        name: form.title + name,
        factor: Math.round(100 * percent * form.factor),
        fireRes: `fire_${res}`,
        fireId: 10 * (i + 1) + level,
        hRate: hRate && [hRate[at]],
      };
    }),
  ),
);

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
  [...hero, ...touches],
);
