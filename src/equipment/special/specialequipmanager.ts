import { owned } from '#data/records/owned';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { type Cost, costs } from '#data/tools/costs';
import { levelEffects } from '#equipment/special/effects';
import type { petdata } from '#heroes/hero/petdata';
import { type AttributeMap, effectsOf, initAttr, setTypeAttrByAttr } from '#heroes/power/attributes';
import type { SpecialEquipRecord } from '#net/link/protocol';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

type Stage = Row<'specialequipquality'>;
type Star = Row<'specialequipstar'>;

export interface Effect {
  effectType: number;
  effectValue: number;
}

/** A skill that takes the place of the hero's first or second one from a star on. */
export interface StarSkill {
  skillType: 1 | 2;
  id: number;
  desc: string;
  star: number;
  isActive: boolean;
}

const db = clientdb.instance;
const START: SpecialEquipRecord = { grade: 0, quality: 0, star: 0 };

/** What a row of one of its tables asks for. */
export const priceOf = (row: object | null | undefined): Cost[] => costs(row, 'costItem#', 'costNum#', 10);
const canPay = (row: object | null | undefined) => !!row && !db.lackOf(priceOf(row));
const stagesOf = (hero: petdata): Stage[] =>
  db.rows('specialequipquality').filter((row) => row.petId === hero.getBase().ID);

/** A hero's own piece of special equipment; it counts in formation battles, not in his sum. */
export class specialequipmanager {
  static readonly instance = new specialequipmanager();

  readonly #specials = new owned<SpecialEquipRecord>((record) => record);

  setSpecialEquipDB(records: Record<string, SpecialEquipRecord>): void {
    this.#specials.set(records);
  }
  updateSpecialEquipDB(records: Record<string, SpecialEquipRecord>): void {
    this.#specials.update(records);
  }
  delSpecialEquipDB(heroID: number): void {
    this.#specials.remove([heroID]);
  }

  getSpecialEquip(hero: petdata): SpecialEquipRecord {
    return this.#specials.get(hero.getID()) ?? START;
  }

  // --- rows

  getCurQualityCfg(hero: petdata, stage = this.getSpecialEquip(hero).quality): Stage | null {
    return stagesOf(hero).find((row) => row.brokenMirror === stage) ?? null;
  }
  getCurStarCfg(hero: petdata, star = this.getSpecialEquip(hero).star): Star | null {
    return db.find('specialequipstar', { petId: hero.getBase().ID, star });
  }
  getGradeCostCfg(hero: petdata): Row<'specialequiplevel'> | undefined {
    return db.getData('specialequiplevel')?.[this.getSpecialEquip(hero).grade + 1];
  }
  getMaxQuality(hero: petdata): number {
    return Math.max(0, ...stagesOf(hero).map((row) => row.brokenMirror));
  }
  getMaxLevel(hero: petdata): number {
    return Math.max(0, ...stagesOf(hero).map((row) => row.maxLv));
  }
  /** Whether the level is the highest of its stage, and there is another stage. */
  isMaxLevelAndQuality(hero: petdata): boolean {
    const stage = this.getCurQualityCfg(hero);
    return !!stage && this.getSpecialEquip(hero).grade >= stage.maxLv && stage.brokenMirror < this.getMaxQuality(hero);
  }

  // --- attributes

  getGradeEffectData(hero: petdata, grade = this.getSpecialEquip(hero).grade, stage?: number): Effect[] {
    const row = this.getCurQualityCfg(hero, stage);
    const effects = Object.entries(row ? levelEffects(row, grade) : {});
    return effects.map(([id, value]) => ({ effectType: Number(id), effectValue: value }));
  }

  getStarEffectData(hero: petdata, star?: number): Effect[] {
    const effects = Object.entries(effectsOf(this.getCurStarCfg(hero, star), 'effectType', 'value'));
    return effects.flatMap(([id, value]) => (value ? { effectType: Number(id), effectValue: value } : []));
  }

  getAttr(hero: petdata): AttributeMap {
    const effects = [...this.getGradeEffectData(hero), ...this.getStarEffectData(hero)];
    const sum = initAttr();
    for (const { effectType, effectValue } of effects) setTypeAttrByAttr(sum, { [effectType]: effectValue });
    return sum;
  }

  // --- skills

  /** All of a hero's type, the lowest star first. */
  getActiveSkillCfgByBaseID(petId: number, { star }: Pick<SpecialEquipRecord, 'star'>): StarSkill[] {
    const stars = db.rows('specialequipstar').filter((row) => row.petId === petId);
    return stars.flatMap((row) =>
      ([1, 2] as const).flatMap((skillType) => {
        const id = row[`skill${skillType}`];
        return id ? { skillType, id, desc: row.skillDesc, star: row.star, isActive: row.star <= star } : [];
      }),
    );
  }

  /** The same for a hero with his present star. */
  getActiveSkillCfg(hero: petdata): StarSkill[] {
    return this.getActiveSkillCfgByBaseID(hero.getBase().ID, this.getSpecialEquip(hero));
  }

  /** The next skill that a star brings. */
  getNextSkill(hero: petdata): StarSkill | undefined {
    return this.getActiveSkillCfg(hero).find(({ isActive }) => !isActive);
  }

  /** The skill that replaces the hero's first (1) or second (2) one; undefined if he keeps his own. */
  getSkillIDByBaseID(petId: number, skillType: 1 | 2, special: Pick<SpecialEquipRecord, 'star'>): number | undefined {
    const skills = this.getActiveSkillCfgByBaseID(petId, special);
    return skills.findLast((skill) => skill.isActive && skill.skillType === skillType)?.id;
  }

  // --- what can be done now

  isCanGrade(hero: petdata): boolean {
    const { grade } = this.getSpecialEquip(hero);
    return grade < (this.getCurQualityCfg(hero)?.maxLv ?? 0) && canPay(this.getGradeCostCfg(hero));
  }
  isCanQuality(hero: petdata): boolean {
    const { grade, quality } = this.getSpecialEquip(hero);
    const stage = this.getCurQualityCfg(hero);
    return grade === stage?.maxLv && quality < this.getMaxQuality(hero) && canPay(stage);
  }
  isCanAwake(hero: petdata): boolean {
    return canPay(this.getCurStarCfg(hero, this.getSpecialEquip(hero).star + 1));
  }
  isOpen(hero: petdata): boolean {
    const from = hero.getBase().unlockSpecialEquipLv;
    // The protagonist never awakens.
    const isReady = from > 0 && (!hero.hasJoined || hero.getAwake() >= from);
    return isReady && systemmanager.instance.isOpenSys(SYS_VIEW_ENUM.SPECIAL_EQUIP);
  }
  isRedPoint(hero: petdata): boolean {
    return this.isOpen(hero) && (this.isCanGrade(hero) || this.isCanQuality(hero) || this.isCanAwake(hero));
  }

  /** All that was spent on it, by item. */
  getRebirthItemList(hero: petdata): Record<number, number> {
    const { grade, quality, star } = this.getSpecialEquip(hero);
    const upTo = (count: number, first: number) => Array.from({ length: count }, (_, i) => i + first);
    const spent: Cost[] = [
      ...upTo(grade, 1).map((level) => db.getData('specialequiplevel')?.[level]),
      ...upTo(quality, 0).map((stage) => this.getCurQualityCfg(hero, stage)),
      ...upTo(star, 1).map((at) => this.getCurStarCfg(hero, at)),
    ].flatMap(priceOf);
    const items: Record<number, number> = {};
    for (const { itemId, need } of spent) items[itemId] = (items[itemId] ?? 0) + need;
    return items;
  }
}
