import type { bullet } from '#battle/bullet/bullet';
import type { firewarn } from '#battle/bullet/firewarn';
import { SECTION_FIRE_OPPO } from '#battle/emitters/baseprop';
import { gathercomponent } from '#battle/world/gathercomponent';
import { LiveList } from '#battle/world/livelist';

/** All bullets of the battle, and the warnings of those that are still to strike. */
export class bulletsystem extends gathercomponent {
  readonly #bullets = new LiveList<bullet>();
  readonly #warns = new LiveList<firewarn>();

  get bulletList(): readonly bullet[] {
    return this.#bullets.items;
  }
  get warnList(): readonly firewarn[] {
    return this.#warns.items;
  }

  addBullet(one: bullet): void {
    const { fire, bindEntity, skillData } = one;
    one.initBullet();
    this.#bullets.add(one);
    this.battle.eftsystem.come(one);
    bindEntity.skillPart.checkSectionFire(fire, SECTION_FIRE_OPPO.子弹生成时触发, one);
    this.battle.playSkillSound(skillData.skillMusic2);
  }

  addWarn(warn: firewarn): void {
    this.#warns.add(warn);
    this.battle.eftsystem.come(warn);
  }

  removeBullet(one: bullet): void {
    if (!one.valid) return;
    one.onDestroy();
    one.valid = false;
  }

  /** Removes a skill's bullets, those of all owners. */
  removeBulletBySkillID(skillID: number): void {
    for (let i = this.bulletList.length - 1; i >= 0; i--) {
      if (this.bulletList[i].skillData.skillID === skillID) this.removeBullet(this.bulletList[i]);
    }
  }

  onTimer(dt: number): void {
    const { bulletList: bullets, warnList: warns } = this;
    for (let i = warns.length - 1; i >= 0; i--) if (warns[i].valid) warns[i].onTimer(dt);
    for (let i = bullets.length - 1; i >= 0; i--) {
      const one = bullets[i];
      if (one.valid && !one.isWarning) one.onTimer(dt);
    }
  }

  sweep(): void {
    this.#bullets.sweep();
    this.#warns.sweep();
  }
}
