import type { TeamMember } from '#battle/onhook/idlemap';
import type { BeastRecord } from '#battle/role/animal';
import type { HeroRecord } from '#battle/role/role';
import { SEX_TYPE } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import type { AttributeMap } from '#heroes/power/attributes';
import { ON_FOOT } from '#main/rolemodel/rolemodel';

const db = clientdb.instance;

const beastsOf = ({ animal = [] }: TeamMember): BeastRecord[] =>
  animal.flatMap(({ ID, star, pos }) => {
    const code = db.getData('animalinfo')?.[ID]?.code2;
    return code && pos ? { code, skill: db.getAnlStarById(ID, star)?.skill ?? 0, pos } : [];
  });

/** A teammate's hero, made from his record; his own client tells later what he has learnt. */
export function heroOf(member: TeamMember): HeroRecord {
  const { roleId, baseInfo, attr, weaponType = 1, fashion = [] } = member;
  const { name, lvl = 1, sex = SEX_TYPE.BOY } = baseInfo;
  return {
    ...{ roleId, level: lvl, attr: attr as AttributeMap, beasts: beastsOf(member), skills: [], buffs: [] },
    ...{ name, look: [ON_FOOT, sex, weaponType, fashion] },
  };
}
