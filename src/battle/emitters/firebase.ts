import { rollBuffs } from '#battle/buff/buffref';
import type { bullet } from '#battle/bullet/bullet';
import { type baseprop, SECTION_FIRE_OPPO } from '#battle/emitters/baseprop';
import type { baseentity } from '#battle/entity/baseentity';
import { gathercomponent } from '#battle/world/gathercomponent';
import type { Row } from '#data/tables/tables';
import { lengthOf } from '#engine/angles';

/** Where a second stage stands, and the angle of the bullet that called it. */
export interface SectionFireCfg {
  readonly x: number;
  readonly y: number;
  readonly fireAngle: number;
}

/**
 * The emitter of an active skill: it waits, fires, and is removed when its firings are used up. Each kind is a subclass
 * with the class of its records as `prop`; its `createBullet` makes the bullets of a firing.
 */
export abstract class firebase<Prop extends baseprop = baseprop> extends gathercomponent {
  /** Milliseconds to the next firing; at 0 and below it is ready. */
  time: number;
  /** The foe that was in reach last. */
  lockEntity: baseentity | null = null;
  /** A foe is in reach now. */
  isWatkAtk = false;
  sectionFireCfg: SectionFireCfg | undefined;
  /** Factor of its damage, in ten-thousandths. */
  dmgFactor = 10000;
  #firings = 0;

  constructor(
    readonly bindEntity: baseentity,
    readonly skillData: Row<'skill'>,
    /** Shared by all emitters of the prefab: a kind that changes it takes a copy first. */
    public prop: Prop,
  ) {
    super(bindEntity.battle);
    this.time = this.#shortened(prop.firstTiggerTime);
  }

  /** Makes the bullets of one firing and calls `done` after the last. */
  protected abstract createBullet(done: () => void): void;

  onTimer(dt: number): void {
    this.checkFire(dt);
  }

  protected checkFire(dt: number): void {
    const { fireCount, triggerTime, isCheckTriggerDis } = this.prop;
    this.isWatkAtk = false;
    if (fireCount > 0 && this.#firings >= fireCount) return;
    if (this.time > 0) this.time -= dt * 1000;
    if (isCheckTriggerDis && !this.#findFoe()) return;
    if (this.time > 0) return;
    this.time += this.#shortened(triggerTime);
    this.#fire();
  }

  #findFoe(): boolean {
    const { battle, bindEntity: owner, sectionFireCfg: from } = this;
    const foe = battle.findtarget.getMinDisEntity(owner, from?.x ?? owner.x, from?.y ?? owner.y);
    if (!foe) return false;
    const x = foe.centerX - (from?.x ?? owner.centerX);
    const y = foe.centerY - (from?.y ?? owner.centerY);
    if (lengthOf(x, y) > this.prop.triggerDis) return false;
    this.lockEntity = foe;
    this.isWatkAtk = true;
    return true;
  }

  #fire(): void {
    const { bindEntity: owner, skillData: skill, prop } = this;
    const { skillID } = skill;
    owner.buffPart.tell('total', 2, 0);
    owner.buffPart.judge(3, owner, null, skillID);
    owner.skillPart.checkSectionFire(this, SECTION_FIRE_OPPO.发射器触发时触发);
    if (prop.fireCount > 0) this.#firings++;
    if (owner.master) rollBuffs(owner.master, skill.aBuff, skill.aRate, owner.master);
    rollBuffs(owner, skill.sBuff, skill.sRate, owner);
    owner.doAtk(prop.isOpenWarn ? prop.warnTime : 0);
    this.createBullet(() => {
      owner.buffPart.judge(4, owner, null, skillID);
      if (prop.fireCount > 0 && this.#firings >= prop.fireCount) this.removeSelf();
    });
    this.battle.playSkillSound(skill.skillMusic1);
  }

  /** Bullet i comes `delay(i)` ms after the firing, even if the emitter is gone by then. */
  protected stagger(own: number, delay: (i: number) => number, make: (i: number) => void, done: () => void): void {
    // Extra bullets only join the first stage: otherwise they would multiply from stage to stage.
    const count = this.sectionFireCfg ? own : own + this.bindEntity.attrPart.fireCount;
    for (let i = 0; i < count; i++) {
      const next = () => {
        make(i);
        if (i === count - 1) done();
      };
      const ms = delay(i);
      if (ms > 0) this.battle.clock.timers.after(ms / 1000, next, this.bindEntity);
      else next();
    }
  }

  protected shoot(kind: new (fire: this, index: number) => bullet, index: number): void {
    this.battle.bulletsystem.addBullet(new kind(this, index));
  }

  /** The skill ends with its first stage; second stages that it has called go on. */
  protected removeSelf(): void {
    const { skillPart } = this.bindEntity;
    if (!this.sectionFireCfg) skillPart.forget(this.skillData.skillID);
    skillPart.removeFire(this);
  }

  /** Gives the buffs for its end and calls the second stage, unless the owner is dead. */
  onDestroy(): void {
    const { bindEntity: owner, skillData: skill } = this;
    if (owner.isDead()) return;
    rollBuffs(owner, skill.eBuff, skill.eRate, owner);
    owner.skillPart.checkSectionFire(this, SECTION_FIRE_OPPO.发射器销毁时触发);
  }

  #shortened(ms: number): number {
    const { coolReduce, atkSpeed } = this.bindEntity.attrPart;
    const time = ms / (1 + coolReduce / 10000);
    return this.skillData.weaponType ? time / (1 + atkSpeed / 10000) : time;
  }
}
