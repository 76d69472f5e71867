import { bullet } from '#battle/bullet/bullet';
import {
  FIND_TARGET_TYPE,
  FLY_CREATE_MODEL,
  FLY_HUISHOU_MODEL,
  FLY_MODEL,
  feixingprop,
  homing,
} from '#battle/emitters/feixingprop';
import type { baseentity } from '#battle/entity/baseentity';
import { angleOf, cosOf, lengthOf, sinOf, wrap } from '#engine/angles';

/** px from its owner's middle at which a returning bullet ends. */
const CAUGHT = 50;

/** Flies, and strikes once per contact. */
export class bullet_feixing extends bullet<feixingprop> {
  #flyAngle = 0;
  #dirX = 0;
  #dirY = 0;
  /** px a second. */
  #speed = 0;
  #flown = 0;
  /** Degrees a second by which it turns faster than at first. */
  #turnAdd = 0;
  /** Contacts left before it ends. */
  #contacts = 1;
  /** The next targets that it leaps to. */
  readonly #chain: baseentity[] = [];
  #isReturning = false;
  /** Hits, px or ms until it returns. */
  #recall = 0;

  initBullet(): void {
    const { prop, bindEntity, index } = this;
    const { flyModel, kickCount, hitCount, huishou } = prop;
    const { reboundCount, pierceCount } = bindEntity.attrPart;
    this.lifeTime = this.lasting(prop.lifeTime);
    if (flyModel === FLY_MODEL.回弹) this.#contacts = kickCount + reboundCount;
    else if (flyModel !== FLY_MODEL.命中销毁) this.#contacts = hitCount + pierceCount;
    if (huishou) {
      const { model, hit, dis, time } = huishou;
      this.#recall = model === FLY_HUISHOU_MODEL.命中回收 ? hit : model === FLY_HUISHOU_MODEL.距离回收 ? dis : time;
    }
    if (prop.autofindtarget) this.#findTarget();
    else this.#turnAdd = prop.angleSpeedCfg[index]?.angleSpeedAdd ?? 0;
    this.#speed = Math.max(this.#fast(prop.span), prop.minSpan);
    this.#head(this.#launchAngle());
    this.announce();
  }

  override onTimer(dt: number): void {
    if (this.#isReturning) {
      this.#return(dt);
      return;
    }
    if (this.ages(dt)) return;
    this.#countDown(FLY_HUISHOU_MODEL.时间回收, dt * 1000);
    const { maxDis, spanAdd, minSpan, autofindtarget } = this.prop;
    if (maxDis > 0 && this.#flown >= maxDis) return;
    if (spanAdd) this.#speed = Math.max(this.#speed + spanAdd * dt, minSpan);
    if (autofindtarget) this.#follow(dt);
    else this.#curve(dt);
    if (this.valid) this.#fly(this.#speed * dt);
  }

  // --- its way

  #launchAngle(): number {
    const { bindEntity: owner, lockEntity: target, fire, battle } = this;
    const { createModel, angles } = this.prop;
    const offset = angles[this.index] ?? 0;
    switch (createModel) {
      case FLY_CREATE_MODEL.朝锁定目标发射:
        return target ? this.#angleTo(target) : 0;
      case FLY_CREATE_MODEL.随机角度发射:
        return battle.random.whole(0, 360);
      case FLY_CREATE_MODEL.角色朝向分布发射:
        return wrap(offset + owner.angle);
      case FLY_CREATE_MODEL.二段子弹朝向分布发射:
        return wrap(offset + (fire.sectionFireCfg?.fireAngle ?? 0));
      default:
        return wrap(offset);
    }
  }

  #angleTo({ centerX, centerY }: baseentity): number {
    return angleOf(centerX - this.x, centerY - this.y);
  }

  #head(angle: number): void {
    this.#flyAngle = angle;
    this.#dirX = cosOf(angle);
    this.#dirY = sinOf(angle);
    if (this.prop.isSyncAngle) this.angle = angle;
  }

  #curve(dt: number): void {
    const { createModel, angleSpeedCfg } = this.prop;
    const turn = angleSpeedCfg[this.index];
    if (!turn || createModel === FLY_CREATE_MODEL.朝锁定目标发射) return;
    this.#head(wrap(this.#flyAngle + (turn.angleSpeed + this.#turnAdd) * dt));
    this.#turnAdd += turn.angleSpeedAdd * dt;
  }

  #fly(way: number): void {
    this.x += this.#dirX * way;
    this.y += this.#dirY * way;
    this.#flown += way;
    const { isViewKick, isCanOutBound } = this.prop;
    if (isViewKick || !isCanOutBound) this.#checkMapBound(isViewKick);
    this.#countDown(FLY_HUISHOU_MODEL.距离回收, way);
  }

  #checkMapBound(isKick: boolean): void {
    const { left, right, bottom, top } = this.battle.mapsystem.getViewValidBound();
    const x = Math.max(left, Math.min(this.x, right));
    const y = Math.max(bottom, Math.min(this.y, top));
    if (x === this.x && y === this.y) return;
    if (!isKick) {
      this.removeSelf();
      return;
    }
    // Always inwards, even if the edge of the view has moved past it.
    const dirX = x === this.x ? this.#dirX : Math.abs(this.#dirX) * Math.sign(x - this.x);
    const dirY = y === this.y ? this.#dirY : Math.abs(this.#dirY) * Math.sign(y - this.y);
    this.x = x;
    this.y = y;
    this.#head(angleOf(dirX, dirY));
  }

  // --- its target

  #findTarget(): void {
    const { bindEntity: owner, battle, prop } = this;
    const from = prop.autofindtarget?.findTargetType === FIND_TARGET_TYPE.离当前子弹最近 ? this : owner;
    this.lockEntity = battle.findtarget.getMinDisEntity(owner, from.x, from.y);
    this.#turnAdd = 0;
  }

  #follow(dt: number): void {
    if (!this.lockEntity || this.lockEntity.isDead()) this.#nextTarget();
    const { lockEntity: target, prop } = this;
    if (!target || !this.valid) return;
    const { lockAngleSpeed, lockAngleSpeedAdd } = prop.autofindtarget!;
    const goal = this.#angleTo(target);
    const off = wrap(goal - this.#flyAngle);
    if (!off) return;
    const turn = (lockAngleSpeed + this.#turnAdd) * dt;
    this.#turnAdd += lockAngleSpeedAdd * dt;
    if (!turn || turn >= Math.min(off, 360 - off)) this.#head(goal);
    else this.#head(wrap(this.#flyAngle + (off > 180 ? -turn : turn)));
  }

  #nextTarget(): void {
    if (!this.#chain.length) {
      this.#findTarget();
      return;
    }
    this.#chain.shift();
    this.lockEntity = this.#chain[0] ?? null;
    if (!this.lockEntity) this.removeSelf();
  }

  // --- whom it meets

  override onContactBegin(entity: baseentity): void {
    const { prop, lockEntity: target } = this;
    const { flyModel, autofindtarget } = prop;
    if (autofindtarget?.isLockEntityCollider && target && !target.isDead() && entity !== target) return;
    if (flyModel === FLY_MODEL.弹射 && !this.#isReturning) {
      this.#leap(entity);
      return;
    }
    super.onContactBegin(entity);
    if (flyModel === FLY_MODEL.回弹) this.#head(angleOf(this.x - entity.centerX, this.y - entity.centerY));
    if (--this.#contacts <= 0) this.removeSelf();
  }

  /** Strikes only targets of its chain. Others don't count as touched, so that they can be struck later. */
  #leap(entity: baseentity): void {
    const chain = this.#chain;
    if (!chain.length) this.#plan(entity);
    const place = chain.indexOf(entity);
    if (place < 0) return;
    chain.splice(place, 1);
    super.onContactBegin(entity);
    this.lockEntity = chain[0] ?? null;
    if (!this.lockEntity) this.removeSelf();
    else if (this.prop.autofindtarget?.lockAngleSpeed !== 0) this.#straighten();
  }

  #plan(first: baseentity): void {
    const chain = this.#chain;
    chain.push(first);
    for (let last = first; chain.length < this.#contacts; ) {
      const next = this.battle.findtarget.getMinDisEntity(this.bindEntity, last.x, last.y, chain);
      if (!next || lengthOf(next.x - last.x, next.y - last.y) > this.prop.tansheCheckDis) break;
      chain.push(next);
      last = next;
    }
  }

  /** From the first leap on all bullets of the emitter fly straight to their targets. */
  #straighten(): void {
    const { fire, prop } = this;
    const autofindtarget = homing({ ...prop.autofindtarget, lockAngleSpeed: 0, lockAngleSpeedAdd: 0 });
    fire.prop = Object.assign(new feixingprop(), prop, { autofindtarget });
  }

  override cacudamage(target: baseentity): void {
    super.cacudamage(target);
    this.#countDown(FLY_HUISHOU_MODEL.命中回收, 1);
  }

  // --- its end

  override removeSelf(): void {
    if (this.prop.huishou) this.#turnBack();
    else super.removeSelf();
  }

  #countDown(model: FLY_HUISHOU_MODEL, amount: number): void {
    if (this.prop.huishou?.model !== model) return;
    this.#recall -= amount;
    if (this.#recall <= 0) this.#turnBack();
  }

  #turnBack(): void {
    const { huishou } = this.prop;
    if (this.#isReturning || !huishou) return;
    this.#isReturning = true;
    this.#speed = this.#fast(huishou.span);
    this.isDeaf = !huishou.isOpenCollider;
  }

  #return(dt: number): void {
    const { bindEntity: owner, prop } = this;
    if (lengthOf(owner.centerX - this.x, owner.centerY - this.y) < CAUGHT) {
      super.removeSelf();
      return;
    }
    this.#head(this.#angleTo(owner));
    this.x += this.#dirX * this.#speed * dt;
    this.y += this.#dirY * this.#speed * dt;
    this.#speed += (prop.huishou?.spanAdd ?? 0) * dt;
  }

  #fast(speed: number): number {
    return speed * (1 + this.bindEntity.attrPart.bulletSpeed / 10000);
  }
}
