import { applyBuffs } from '#battle/buff/buffref';
import type { bullet } from '#battle/bullet/bullet';
import type { SECTION_FIRE_OPPO } from '#battle/emitters/baseprop';
import type { firebase } from '#battle/emitters/firebase';
import type { FirePrefab } from '#battle/emitters/fireprefab';
import { sectionqueue } from '#battle/emitters/sectionqueue';
import type { baseentity } from '#battle/entity/baseentity';
import { basepart } from '#battle/entity/basepart';
import { cacudamage } from '#battle/world/cacudamage';
import { SKILL_TYPE } from '#battle/world/gatherdefine';
import { LiveList } from '#battle/world/livelist';
import type { Row } from '#data/tables/tables';

/** A fighter's skills, one level of each, and the emitters of the active ones. */
export class skillpart extends basepart {
  /** Ids of the skills that the owner's instruments bring, learnt or not. */
  skillIDList: readonly number[] = [];
  readonly #skills = new Map<number, Row<'skill'>>();
  readonly #fires = new LiveList<firebase>();
  readonly #sections = new sectionqueue(this);

  get fireList(): readonly firebase[] {
    return this.#fires.items;
  }

  /** 0: not learnt. */
  levelOf(skillID: number): number {
    return this.#skills.get(skillID)?.level ?? 0;
  }

  /** Another level replaces the old one and begins anew; with `force` so does the same level. */
  addSkill(row: Row<'skill'> | null | undefined, force = false): void {
    if (!row) return;
    const { skillID, type, buff } = row;
    const held = this.#skills.get(skillID);
    if (held && held.level === row.level && !force) return;
    if (held?.type === SKILL_TYPE.zhu_dong) {
      this.removeSkill(skillID);
      // Only now: second stages that these bullets call at their end stay.
      this.battle.bulletsystem.removeBulletBySkillID(skillID);
    }
    this.#skills.set(skillID, row);
    if (type === SKILL_TYPE.zhu_dong) {
      const prefab = this.battle.fires.get(row.fireRes);
      if (prefab) this.addFire(prefab, row.fireId, row);
      else console.warn(`skill ${row.ID}: no prefab/gather/fire/${row.fireRes}`);
    }
    applyBuffs(this.bindEntity, buff, this.bindEntity);
  }

  /** Its bullets in flight stay. */
  removeSkill(skillID: number): void {
    for (const fire of [...this.fireList]) if (fire.skillData.skillID === skillID) this.removeFire(fire);
    this.forget(skillID);
  }

  /** It can be learnt anew. */
  forget(skillID: number): void {
    this.#skills.delete(skillID);
  }

  /** The last record of the id counts; null if there is none. */
  addFire(prefab: FirePrefab, fireID: number, row: Row<'skill'>): firebase | null {
    const prop = prefab.propList.findLast((one) => one.id === fireID);
    if (!prop) {
      console.warn(`skill ${row.ID}: ${row.fireRes} has no record ${fireID}`);
      return null;
    }
    const fire = new prefab.kind(this.bindEntity, row, prop);
    this.#fires.add(fire);
    this.battle.eftsystem.prepare(prop);
    return fire;
  }

  removeFire(fire: firebase): void {
    if (!fire.valid) return;
    fire.valid = false;
    fire.onDestroy();
  }

  /** Removes all skills and their bullets, also those that others have fired with the same skills. */
  clear(): void {
    for (const skillID of [...this.#skills.keys()]) {
      this.battle.bulletsystem.removeBulletBySkillID(skillID);
      this.removeSkill(skillID);
    }
  }

  override onTimer(dt: number): void {
    const fires = this.fireList;
    if (fires.length) {
      for (let i = fires.length - 1; i >= 0; i--) if (fires[i].valid) fires[i].onTimer(dt);
      this.#fires.sweep();
    }
    this.#sections.onTimer(dt);
  }

  /** Strikes a fighter that touches the owner, once with each of its contact skills. */
  checkColliderHurt(entity: baseentity): void {
    for (const row of this.#skills.values()) {
      if (row.type === SKILL_TYPE.wu_qi) cacudamage(this.bindEntity, entity, row);
    }
  }

  /** An emitter or one of its bullets reports what may call a second stage. */
  checkSectionFire(fire: firebase, trigger: SECTION_FIRE_OPPO, source?: bullet, target?: baseentity): void {
    this.#sections.check(fire, trigger, source, target);
  }
}
