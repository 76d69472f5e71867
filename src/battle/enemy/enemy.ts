import { applyBuffs } from '#battle/buff/buffref';
import type { EnemyBody } from '#battle/enemy/enemybody';
import { baseentity } from '#battle/entity/baseentity';
import type { DamageInfo } from '#battle/world/cacudamage';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { GATHER_LABEL_TYPE } from '#battle/world/gatherdefine';
import { commondefine, ENEMY_STATUS, ENEMY_TYPE, ENTITY_TYPE } from '#data/commondefine';
import type { Row } from '#data/tables/tables';
import { angleOf } from '#engine/angles';
import type { AttributeMap } from '#heroes/power/attributes';

/** What all monsters of a wave have in common. */
export interface EnemyData {
  readonly row: Row<'monster'>;
  readonly body: EnemyBody;
  readonly attr: AttributeMap;
  readonly skillList: readonly Row<'skill'>[];
  readonly isBoss: boolean;
}

/** Factors on the radius by rank, and the least radius of the foe that ends a stage. */
const SIZES: Record<number, number | undefined> = { [ENEMY_TYPE.精英]: 1.45, [ENEMY_TYPE.世界BOSS]: 1.6 };
const GUARDIAN = 64;
export const sizeOf = (rank: number, radius: number): number =>
  rank === ENEMY_TYPE.BOSS ? Math.max(radius, GUARDIAN) : radius * (SIZES[rank] ?? 1);

/** Seconds that a dead monster lies, and then fades. */
const FALL = 0.3;
const FADE = 0.2;
/** Seconds out of view after which it appears near the hero again. */
const LOST = 5;
/** Seconds that it stands after its blow. */
const AFTER_BLOW = 0.5;

/** A monster that escapes: seconds that it still runs, and px a second. */
const FLIGHT = 0.5;
const HURRY = 300;

const { WAIT, RUN, ATK, DIE, MISS } = ENEMY_STATUS;

export class enemy extends baseentity {
  readonly type: ENTITY_TYPE;
  status = WAIT;
  /** It waits for its group, or rises out of the ground: hidden, and no target yet. */
  isWaitCreate = false;
  /** Where it appeared, seen from the middle of its wave. */
  createX = 0;
  createY = 0;
  #hold = 0;
  #collideTime = 0;
  #lostTime = 0;

  constructor(
    battle: gathercontrol,
    readonly data: EnemyData,
  ) {
    super(battle);
    const { row, body, attr, skillList, isBoss } = data;
    const { attrPart, skillPart } = this;
    this.type = isBoss ? ENTITY_TYPE.BOSS : ENTITY_TYPE.ENEMY;
    this.rank = row.type;
    this.radius = sizeOf(row.type, body.radius);
    this.middle = this.radius;
    this.width = this.height = this.radius * 2;
    attrPart.setBaseAttr(attr);
    if (battle.rules.isGrowing) this.#strengthen();
    this.status = RUN;
    for (const skill of skillList) skillPart.addSkill(skill);
    applyBuffs(this, row.buffId, this);
  }

  /** Raises its attributes to what the battle asks for at this moment. */
  #strengthen(): void {
    const { monsyerHp = 0, monsterAttack = 0, monsterDef = 0 } = this.battle.state.fightTimeCfg ?? {};
    const { attrPart } = this;
    const { baseAttr } = attrPart;
    baseAttr.ATTR_1 = Math.ceil((baseAttr.ATTR_1 * (monsyerHp || 10000)) / 10000);
    baseAttr.ATTR_2 = Math.floor((baseAttr.ATTR_2 * (monsterAttack || 10000)) / 10000);
    baseAttr.ATTR_3 = Math.floor((baseAttr.ATTR_3 * (monsterDef || 10000)) / 10000);
    attrPart.curHp = attrPart.baseMaxHP;
  }

  override isCanFound(): boolean {
    return !this.isWaitCreate && !this.isDead();
  }

  override onTimer(dt: number): void {
    if (this.isWaitCreate) return;
    super.onTimer(dt);
    if (this.status === MISS) this.y -= HURRY * dt;
    if (this.isDead()) return;
    if (this.#hold > 0) {
      this.#hold -= dt;
      if (this.#hold <= 0) this.status = WAIT;
    }
    this.#comeBack(dt);
    this.#touch(dt);
    this.battle.mapsystem.keepInside(this);
  }

  /** Moves it near the hero when it was out of view for a while. */
  #comeBack(dt: number): void {
    const { mapsystem, rolesystem } = this.battle;
    this.#lostTime = this.status === RUN && mapsystem.checkEntityOutViewBound(this) ? this.#lostTime + dt : 0;
    if (this.#lostTime <= LOST) return;
    this.#lostTime = 0;
    const hero = rolesystem.getAnchor();
    if (!hero) return;
    this.appear(hero.x, hero.y);
    mapsystem.hide(this);
  }

  /** Puts it at its place around a point, or on the opposite side if that is beyond the map's edge. */
  appear(x: number, y: number): void {
    const { createX, createY } = this;
    const { left, right, bottom, top } = this.battle.mapsystem.getMapTouchBound();
    this.x = x + (x + createX < left || x + createX > right ? -createX : createX);
    this.y = y + (y + createY < bottom || y + createY > top ? -createY : createY);
  }

  /** Strikes the heroes that it touches with its contact skills. */
  #touch(dt: number): void {
    this.#collideTime -= dt;
    // Allows for rounding: thirty steps make half a second.
    if (this.#collideTime > 1e-9) return;
    this.#collideTime = 0;
    for (const hero of this.battle.rolesystem.roleList) {
      const reach = this.radius + hero.radius;
      if (hero.isDead() || (hero.centerX - this.centerX) ** 2 + (hero.centerY - this.centerY) ** 2 > reach ** 2)
        continue;
      this.#collideTime = this.battle.rules.collideTime / 1000;
      this.skillPart.checkColliderHurt(hero);
    }
  }

  /** Its blow is still announced. */
  get isWindingUp(): boolean {
    return this.#hold > AFTER_BLOW;
  }

  /** Turns it to the nearest hero; it stands still until its blow is over. */
  override doAtk(warnTime: number): void {
    const hero = this.battle.rolesystem.getNearestRole(this.x, this.y);
    if (hero) {
      this.angle = angleOf(hero.centerX - this.centerX, hero.centerY - this.centerY);
      this.orient = hero.x < this.x ? -1 : 1;
    }
    this.#hold = warnTime / 1000 + AFTER_BLOW;
    this.status = ATK;
  }

  // --- life

  override onDamage(info: DamageInfo): void {
    if (this.isDead()) return;
    const { buffPart, battle, attrPart } = this;
    const { eftsystem, state } = battle;
    buffPart.tell('total', 3, info.skill.ID);
    buffPart.checkBuffEffect(info);
    // Some buffs kill the monster themselves.
    if (this.isDead()) return;
    const damage = this.checkBlockDamage(info.dmg);
    if (info.specialTyp === commondefine.T_DODGE || damage <= 0) return;
    const isCritical = info.specialTyp === commondefine.T_CRIT;
    eftsystem.flyLabel(this, isCritical ? GATHER_LABEL_TYPE.CIRT : GATHER_LABEL_TYPE.HURT, damage);
    if (info.atkerId && info.atkerId === battle.roleID) state.addStatistica(info.skill.skillID, damage);
    if (info.skill.hurt) eftsystem.createHurtEft(info.skill.hurt, this);
    attrPart.curHp = Math.max(attrPart.curHp - damage, 0);
    this.#checkDead(info.atker);
  }

  override addHp(value: number, source: baseentity | null, allowOver = false): void {
    const { attrPart } = this;
    const { baseMaxHP, curHp } = attrPart;
    let change = allowOver ? value : Math.min(value, Math.max(baseMaxHP - curHp, 0));
    if (change < 0) change = -this.checkBlockDamage(-change);
    change = Math.floor(change);
    if (this.isDead() || !change) return;
    this.battle.eftsystem.flyLabel(
      this,
      change > 0 ? GATHER_LABEL_TYPE.CURE : GATHER_LABEL_TYPE.HURT,
      Math.abs(change),
    );
    attrPart.curHp = Math.max(curHp + change, 0);
    this.#checkDead(source);
  }

  #checkDead(killer: baseentity | null): void {
    if (!this.isDead()) return;
    const { battle, data } = this;
    if (killer?.roleID) battle.state.addKillCount(killer.roleID);
    battle.itemsystem.createItemByEnemy(data.row, this.x, this.y);
    killer?.buffPart.tell('total', 1, 0);
    killer?.buffPart.tell('killEnemy', this.rank);
    this.buffPart.tell('checkStatus', 3);
    this.die();
    if (data.isBoss) battle.bossDead(this);
  }

  /** It falls and fades away. Only a kill brings rewards, see `#checkDead`. */
  die(): void {
    const { battle, data, attrPart } = this;
    if (this.status === DIE) return;
    this.status = DIE;
    attrPart.curHp = 0;
    this.stopRepel();
    this.repel(this, 10 * battle.random.whole(1, 10), AFTER_BLOW);
    if (data.row.deathMusic) battle.eftsystem.playSound('monster', data.row.deathMusic);
    if (!this.isWaitCreate) battle.eftsystem.createDeadEft(this);
    battle.clock.timers.after(FALL + FADE, () => this.#leave());
  }

  /** It escapes over the lower edge, without a reward. */
  escape(): void {
    const { battle, data, attrPart } = this;
    this.status = MISS;
    attrPart.curHp = 0;
    this.stopRepel();
    battle.clock.timers.after(FLIGHT, () => this.#leave());
    if (data.isBoss) battle.bossDead(this);
  }

  #leave(): void {
    this.buffPart.clear(true);
    this.skillPart.clear();
    this.valid = false;
  }
}
