import { actives, forms } from './balance/families';
import { shareFactor, touchSkill } from './balance/foes';
import { fights, formFactors } from './balance/skills';
import { range, table } from './balance/table';

const [ACTIVE, TOUCH] = [1, 3];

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
