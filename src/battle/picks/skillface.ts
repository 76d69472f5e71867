import type { Offer } from '#battle/picks/gatherskillpool';
import { SKILL_TYPE } from '#battle/world/gatherdefine';
import { clientdb } from '#data/tables/clientdb';

/** How screens show a skill or a battle item. */
export interface SkillFace {
  readonly type: SKILL_TYPE;
  readonly name: string;
  readonly desc: string;
  readonly picture: string;
  /** 1 metal, 2 wood, 3 water, 4 fire, 5 earth; 0: none. */
  readonly school: number;
  readonly level: number;
  readonly isLast: boolean;
  /** Sound when it is chosen. */
  readonly sound: string;
}

export function faceOf({ id, type, level, isLast }: Offer): SkillFace {
  const db = clientdb.instance;
  if (type === SKILL_TYPE.NONE) {
    const { name, instruction, code1 } = db.getData('fightitem')![id];
    return { type, name, desc: instruction, picture: `drop/${code1}`, school: 0, level, isLast, sound: '' };
  }
  const { name, desc, folder, icon, faqiType, skillMusic4 } = db.getSkillCfg(id, level)!;
  return { type, name, desc, picture: `icon/${folder}/${icon}`, school: faqiType, level, isLast, sound: skillMusic4 };
}
