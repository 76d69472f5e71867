import { clientdb } from '#data/tables/clientdb';
import { arttier } from '#growth/arts/arttier';

/** A divine skill is based on ultimate skills: its level is their average, rounded up. */
export class divinetier extends arttier<'wuxueSkill2'> {
  constructor(readonly ultimates: arttier<'wuxueSkill1'>) {
    super('wuxueSkill2', 110005);
  }

  override getLevel(id: number): number {
    const { needSkillId = [] } = clientdb.instance.find('wuxueSkill2', { wuxueId: id }) ?? {};
    const sum = needSkillId.reduce((levels, one) => levels + (this.ultimates.getLevel(one) ?? 0), 0);
    return Math.ceil(sum / needSkillId.length);
  }

  /** Divine skills rise automatically; the player only has to activate them. */
  override get isRed(): boolean {
    return this.isOpen && this.ids.some((id) => this.isCanActivate(id));
  }

  isCanActivate(id: number): boolean {
    const { needSkillId = [], needSkillLv = [] } = this.getConfigData(id, 1) ?? {};
    return !this.isLearned(id) && needSkillId.every((one, i) => (this.ultimates.getLevel(one) ?? 0) >= needSkillLv[i]);
  }
}
