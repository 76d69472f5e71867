import { rollBuffs } from '#battle/buff/buffref';
import { firewarn } from '#battle/bullet/firewarn';
import { type baseprop, FIRE_TARGET_TYPE, SECTION_FIRE_OPPO } from '#battle/emitters/baseprop';
import type { firebase } from '#battle/emitters/firebase';
import type { baseentity } from '#battle/entity/baseentity';
import { cacudamage } from '#battle/world/cacudamage';
import { mover } from '#battle/world/mover';
import type { Row } from '#data/tables/tables';

/** Seconds that a knock-back takes. */
const REPEL_TIME = 1;

/**
 * Everything by which a skill reaches others: shots, areas, shields, links. It may live longer than its emitter. Each
 * kind is a subclass: it takes its place in `initBullet`, moves in `onTimer`, and ends with `removeSelf`.
 */
export abstract class bullet<Prop extends baseprop = baseprop> extends mover {
  /** Degrees, counter-clockwise. */
  angle = 0;
  scale: number;
  /** It ignores contacts: it has no area, or its kind chooses whom it strikes. */
  isDeaf: boolean;
  /** It strikes heroes, not monsters. */
  readonly isAtHeroes: boolean;
  /** Fighters that touch it now. */
  readonly contactList: baseentity[] = [];
  readonly skillData: Row<'skill'>;
  readonly bindEntity: baseentity;
  lockEntity: baseentity | null;
  warn: firewarn | undefined;
  /** Milliseconds left; 0: without end. */
  protected lifeTime = 0;
  #hurtTime = 0;

  constructor(
    readonly fire: firebase<Prop>,
    /** Its number within the firing, from 0. */
    readonly index: number,
  ) {
    super(fire.battle);
    const { prop, bindEntity: owner, skillData, lockEntity, sectionFireCfg: from } = fire;
    this.bindEntity = owner;
    this.skillData = skillData;
    this.lockEntity = lockEntity;
    this.x = (from?.x ?? owner.x) + prop.createOffsetPos.x;
    this.y = (from?.y ?? owner.y + owner.height * prop.anchorY) + prop.createOffsetPos.y;
    this.isDeaf = !prop.node_bullet.radius && !prop.node_bullet.width;
    this.scale = prop.scale * (1 + owner.attrPart.buletScale / 10000);
    this.isAtHeroes = owner.isOfHeroes === (skillData.fireTarget === FIRE_TARGET_TYPE.友方);
  }

  get prop(): Prop {
    return this.fire.prop;
  }

  /** Its warning is still shown: it doesn't move or touch anybody yet. */
  get isWarning(): boolean {
    return this.warn !== undefined;
  }

  /** Seconds that it has left. */
  get secondsLeft(): number {
    return this.lifeTime > 0 ? this.lifeTime / 1000 : Number.POSITIVE_INFINITY;
  }

  /** Puts it at its starting place; the bullet system calls it once. */
  abstract initBullet(): void;

  /** Strikes again all that it still touches, every `hurtDelay` ms; only in kinds that call it with `super`. */
  onTimer(dt: number): void {
    const { hurtDelay } = this.prop;
    if (hurtDelay <= 0) return;
    this.#hurtTime += dt * 1000;
    if (this.#hurtTime < hurtDelay) return;
    this.#hurtTime -= hurtDelay;
    for (let i = this.contactList.length - 1; i >= 0 && this.valid; i--) this.cacudamage(this.contactList[i]);
  }

  onContactBegin(entity: baseentity): void {
    this.contactList.push(entity);
    this.cacudamage(entity);
  }

  /** A hit: push, buffs and damage, in this order. */
  cacudamage(target: baseentity): void {
    const { bindEntity: owner, fire, prop, skillData: skill } = this;
    if (!this.valid || !target.valid || target.isDead()) return;
    if (prop.repel > 0) target.repel(owner, prop.repel, REPEL_TIME);
    rollBuffs(target, skill.hBuff, skill.hRate, owner);
    rollBuffs(owner, skill.oBuff, skill.oRate, owner);
    if (prop.isCheckDamage) cacudamage(owner, target, skill, fire.dmgFactor);
    owner.skillPart.checkSectionFire(fire, SECTION_FIRE_OPPO.子弹命中后触发, this, target);
    this.battle.playSkillSound(skill.skillMusic3);
  }

  /** Shows a warning where the bullet will strike, if its record has one. To be called at the end of `initBullet`. */
  protected announce(): void {
    const { isOpenWarn, warnType, warnSize, warnTime } = this.prop;
    if (!isOpenWarn) return;
    this.warn = new firewarn(this.battle, warnType, warnSize, warnTime, this, () => {
      this.warn = undefined;
    });
    this.battle.bulletsystem.addWarn(this.warn);
  }

  /** Lifetime in ms with the owner's bonus; at most `seconds`, the length of its animation. */
  protected lasting(ms: number, seconds = 0): number {
    const time = ms * (1 + this.bindEntity.attrPart.skillTime / 10000);
    return seconds ? Math.min(time || Number.POSITIVE_INFINITY, seconds * 1000) : time;
  }

  /** Takes a step off its lifetime. Returns true if it has ended. */
  protected ages(dt: number): boolean {
    if (this.lifeTime <= 0) return false;
    this.lifeTime -= dt * 1000;
    if (this.lifeTime > 0) return false;
    this.removeSelf();
    return true;
  }

  /** Called when it is used up; a subclass may let it fly back instead. */
  removeSelf(): void {
    this.battle.bulletsystem.removeBullet(this);
  }

  /** Called once when it ends, for any reason; it is still `valid` then. */
  onDestroy(): void {
    if (this.warn) this.warn.valid = false;
    this.bindEntity.skillPart.checkSectionFire(this.fire, SECTION_FIRE_OPPO.子弹销毁时触发, this);
  }
}
