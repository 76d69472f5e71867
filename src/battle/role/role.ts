import { baseentity } from '#battle/entity/baseentity';
import type { BeastRecord } from '#battle/role/animal';
import type { DamageInfo } from '#battle/world/cacudamage';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { GATHER_LABEL_TYPE } from '#battle/world/gatherdefine';
import { commondefine, ENTITY_TYPE, ROLE_STATUS } from '#data/commondefine';
import { cosOf, sinOf } from '#engine/angles';
import type { AttributeMap } from '#heroes/power/attributes';
import type { rolemodel } from '#main/rolemodel/rolemodel';

/** A hero who comes into a battle. */
export interface HeroRecord {
  readonly roleId: number;
  /** Of the player. */
  readonly level: number;
  readonly attr: AttributeMap;
  /** Rows of `skill` that it begins with, and standing buffs as `id+level`. */
  readonly skills: readonly { id: number; level: number }[];
  readonly beasts?: readonly BeastRecord[];
  readonly buffs: readonly string[];
  /** Of another player: who he is, and what he wears. */
  readonly name?: string;
  readonly look?: Parameters<rolemodel['setData']>;
}

/** px */
const PICKING_REGION = 100;
/** Seconds from his death to the question whether he is revived. */
const FALL = 1.6;
/** Seconds without damage after a revival. */
const SAFE = 3;

const { WAIT, RUN, DIE } = ROLE_STATUS;

export class role extends baseentity {
  readonly type = ENTITY_TYPE.ROLE;
  override radius = 30;
  override middle = 45;
  override height = 110;
  status = WAIT;
  #safe = 0;
  /** What he has learnt while he was dead. */
  readonly #learnt: (() => void)[] = [];

  constructor(
    battle: gathercontrol,
    readonly record: HeroRecord,
  ) {
    super(battle);
    this.roleID = record.roleId;
    this.attrPart.setBaseAttr(record.attr);
  }

  get isOwn(): boolean {
    return this.roleID === this.battle.roleID;
  }

  /** px from which drops fly to him. */
  get pickingRegion(): number {
    return PICKING_REGION * (1 + this.attrPart.pickingRegion / 10000);
  }

  override onTimer(dt: number): void {
    super.onTimer(dt);
    if (this.isDead()) return;
    if (this.#safe > 0) this.#safe -= dt;
    const way = this.isOwn ? this.#walk(dt) : 0;
    this.buffPart.tell('total', 4, way);
    if (way) this.battle.mapsystem.items.addMoveDis(way);
    this.battle.mapsystem.keepInside(this);
  }

  /** Follows the thumb; returns the px walked. */
  #walk(dt: number): number {
    const { joystick } = this.battle;
    if (!joystick.isOpen) {
      if (this.status === RUN) this.buffPart.tell('resetTotal', 4);
      this.status = WAIT;
      return 0;
    }
    this.status = RUN;
    this.angle = joystick.angle;
    const { angle } = this;
    const way = this.moveSpeed * dt;
    const x = cosOf(angle) * way;
    if (x) this.orient = x > 0 ? 1 : -1;
    this.moveTo(this.x + x, this.y + sinOf(angle) * way);
    return way;
  }

  // --- life

  override onDamage(info: DamageInfo): void {
    if (this.isDead()) return;
    const { buffPart, battle, attrPart } = this;
    buffPart.tell('total', 3, info.skill.ID);
    if (this.#safe > 0 || !battle.rules.isDeadly) return;
    buffPart.checkBuffEffect(info);
    // Some buffs kill the hero themselves.
    if (this.isDead()) return;
    const damage = this.checkBlockDamage(info.dmg);
    if (info.specialTyp === commondefine.T_DODGE || !damage) return;
    const isCritical = info.specialTyp === commondefine.T_CRIT;
    battle.eftsystem.flyLabel(this, isCritical ? GATHER_LABEL_TYPE.CIRT : GATHER_LABEL_TYPE.HURT, damage);
    this.#safe = battle.rules.invincibleTime / 1000;
    if (this.isOwn) attrPart.curHp = Math.max(attrPart.curHp - damage, 0);
    this.#checkDead(info.atker);
  }

  override addHp(value: number, source: baseentity | null, allowOver = false): void {
    // Only a teammate's own client changes his life.
    if (!this.isOwn) return;
    const { attrPart, battle } = this;
    const { curHp } = attrPart;
    let change = allowOver ? value : Math.min(value, attrPart.hp - curHp);
    if (change < 0) change = -this.checkBlockDamage(-change);
    change = Math.floor(change);
    if (this.isDead() || !change) return;
    battle.eftsystem.flyLabel(this, change > 0 ? GATHER_LABEL_TYPE.CURE : GATHER_LABEL_TYPE.HURT, Math.abs(change));
    attrPart.curHp = Math.max(curHp + change, 0);
    this.#checkDead(source);
  }

  /** Takes over the life that a teammate's client reports. */
  setLife(life: number): void {
    if (life > 0 && this.isDead()) this.onRevive();
    this.attrPart.curHp = life;
    this.#checkDead(null);
  }

  #checkDead(killer: baseentity | null): void {
    if (!this.isDead() || this.status === DIE) return;
    this.status = DIE;
    killer?.buffPart.tell('total', 1, 0);
    this.buffPart.tell('checkStatus', 3);
    if (this.isOwn) this.battle.clock.timers.after(FALL, () => this.battle.myHeroDead());
  }

  override doAtk(): void {
    this.battle.eftsystem.attack(this);
  }

  onRevive(): void {
    const { attrPart } = this;
    attrPart.curHp = attrPart.baseMaxHP;
    this.status = WAIT;
    this.#safe = SAFE;
    this.buffPart.tell('checkStatus', 4);
    for (const learn of this.#learnt.splice(0)) learn();
  }

  /** Calls `learn` at once, or after his revival if he is dead. */
  whenUp(learn: () => void): void {
    if (this.isDead()) this.#learnt.push(learn);
    else learn();
  }
}
