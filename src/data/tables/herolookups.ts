import { ask } from '#data/ask';
import { objectlookups } from '#data/tables/objectlookups';
import type { Setting } from '#data/tables/rows';
import type { Row } from '#data/tables/tables';

/** A hero as the skill look-ups need it. */
interface Hero {
  getBase(): Row<'pet'>;
  getAwake(): number;
}

interface ShownSkill {
  skillData: Row<'skillnew'> | null;
  awakeData: Row<'petstarlv'> | null;
}

/** Levels, awakening and skills of the role and its heroes. */
export class herolookups extends objectlookups {
  // --- the role's and the heroes' levels

  getMaxRoleLevel(): number {
    return Number(Object.keys(this.getData('exp') ?? {}).at(-1) ?? 0);
  }

  /** Experience that is needed to leave this level. */
  getExpForLvup(level: number): number | undefined {
    return this.getData('exp')?.[Math.min(level + 1, this.getMaxRoleLevel())]?.Exp;
  }

  getMaxFireForLv(level: number): number | undefined {
    const table = this.getData('exp');
    return (table?.[level] ?? table?.[1])?.limitAnger;
  }

  getNeedGold(level: number, quality: number, times = 1): number {
    return this.#petLevelSum(`gold${quality}`, level, times);
  }

  getNeedExp(level: number, quality: number, times = 1): number {
    return this.#petLevelSum(`exp${quality}`, level, times);
  }

  /** Sum for the next level, or for the next five. Rows are counted from 0, levels from 1. */
  #petLevelSum(column: string, level: number, times: number): number {
    const first = Math.min(level, ask.maxPetLevel() - 1);
    let sum = 0;
    for (let at = first; at < first + (times === 1 ? 1 : 5); at++) {
      sum += this.getData('petlevel')?.[at]?.[column as 'gold4'] ?? 0;
    }
    return sum;
  }

  getTrainCoefficient(level: number): number | undefined {
    return this.getData('petlevel')?.[level - 1]?.culture;
  }

  getGradeNeed(gradeType: number, gradeTime: number) {
    return this.find('petgrade', { gradeType, gradeTime });
  }

  /** The rows of the eight levels up to this one; `undefined` stands for a missing row. */
  getBreakListByLv(level: number): (Row<'petBreak'> | undefined)[] {
    return Array.from({ length: 8 }, (_, i) => this.getData('petBreak')?.[level - 7 + i]);
  }

  // --- awakening and skills of heroes

  getStarLv(petId: number, awake: number) {
    return this.find('petstarlv', { petId, awake });
  }

  #stars(petId: number): Row<'petstarlv'>[] {
    return this.rows('petstarlv').filter((row) => row.petId === petId);
  }

  getPetMaxStarlv(petId: number): number | undefined {
    const levels = this.#stars(petId).map((row) => row.awake);
    return levels.length ? Math.max(...levels) : undefined;
  }

  getNeedShowAwakeByPetID(petId: number) {
    return this.#stars(petId).filter((row) => row.desc);
  }

  getNeedShowSkillByPetID(pet: Hero | { ID: number }): ShownSkill[] {
    const base: Row<'pet'> | undefined = 'getBase' in pet ? pet.getBase() : this.getDataByID(pet.ID)?.getBase();
    if (!base) return [];
    const list: ShownSkill[] = [base.skill, base.skill1].map((id) => this.#skill(id));
    for (const star of this.#stars(base.ID)) {
      const shown = this.#skill(star.skill1 || star.skill2, star);
      if (star.isOpen === 1 && shown.skillData) list.push(shown);
    }
    return list;
  }

  /** The hero's present skill, and the skill of the next awakening that brings one. */
  getAwakeViewShowSkillByPetData(pet: Hero): { skillList: (ShownSkill | null)[]; desc: string | null } {
    const base = pet.getBase();
    const stars = this.#stars(base.ID);
    const awake = pet.getAwake();
    const next = stars.find((star) => star.awake > awake && (star.skill1 || star.skill2));
    const following = stars.find((star) => star.awake === awake + 1);
    const desc = following !== next && following?.desc ? following.desc : null;
    const slot = next && !next.skill1 ? 'skill2' : 'skill1';
    const now = next && stars.filter((star) => star.awake <= awake && star[slot]).at(-1);
    const current = now ? this.#skill(now[slot], now) : this.#skill(slot === 'skill1' ? base.skill : base.skill1);
    return { skillList: [current, next ? this.#skill(next[slot], next) : null], desc };
  }

  /** A skill, with the description in this row of `petstarlv`. */
  #skill(id: number, star: Row<'petstarlv'> | null = null): ShownSkill {
    const skillData = id ? this.getBaseVoById('skillnew', id) : null;
    if (skillData && star) skillData.descr = star.desc;
    return { skillData, awakeData: star };
  }

  /** Heroes of quality 6 and 7 are listed only from a certain player or VIP level on. */
  getPetChallengeList(page: number): Row<'petchallenge'>[] {
    const gates: Record<number, 1 | 2> = { 6: 1, 7: 2 };
    const value = (name: Setting) => Number(this.getCtrlCfgValueByName(name));
    return this.rows('petchallenge').filter((row) => {
      const pet = this.getData('pet')?.[row.lockPetID];
      if (row.pageNum !== page || !pet) return false;
      const gate = gates[pet.quality];
      if (!gate || (ask.roleVo()?.level ?? 0) >= value(`pet_picture_open${gate}`)) return true;
      return ask.vipLevel() >= value(`pet_picture_open${gate}_vip`);
    });
  }
}
