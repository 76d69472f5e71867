import { basepart } from '#battle/entity/basepart';
import { type AttributeMap, initAttr } from '#heroes/power/attributes';

const NONE = initAttr();

/** A fighter's attributes: what it came with, what the battle has added, and the life left. Rates are in ten-thousandths. */
export class attrpart extends basepart {
  baseAttr: AttributeMap = { ...NONE };
  #added: AttributeMap = { ...NONE };
  #curHp = 0;
  #restoreTime = this.battle.rules.restoreTime;

  setBaseAttr(attributes: AttributeMap): void {
    this.baseAttr = { ...attributes };
    this.curHp = this.hp;
  }

  /** `value` may be negative. */
  addAttr(id: number, value: number): void {
    const key = `ATTR_${id}`;
    if (key in this.#added) this.#added[key] += value;
  }
  getAddAttr(): Readonly<AttributeMap> {
    return this.#added;
  }

  get curHp(): number {
    return this.#curHp;
  }
  set curHp(value: number) {
    this.#curHp = value;
    this.bindEntity.buffPart.tell('checkHpFallChange');
  }

  override onTimer(dt: number): void {
    if (this.#restoreTime <= 0) return;
    this.#restoreTime -= dt * 1000;
    if (this.#restoreTime > 0) return;
    this.#restoreTime += this.battle.rules.restoreTime;
    if (this.restore > 0) this.bindEntity.addHp(this.restore, this.bindEntity);
  }

  #sum(key: string): number {
    return this.baseAttr[key] + this.#added[key];
  }
  /** The base's amounts already include its rates: only rates added in the battle raise them. */
  #raised(key: string, rate: string): number {
    return this.#sum(key) * (1 + this.#added[rate] / 10000);
  }

  /** The maximum of life; never below the current life. */
  get hp(): number {
    return Math.max(this.baseMaxHP, this.#curHp);
  }
  get baseMaxHP(): number {
    return this.#raised('ATTR_1', 'ATTR_101');
  }
  get atk(): number {
    return this.#raised('ATTR_2', 'ATTR_201');
  }
  get def(): number {
    return this.#raised('ATTR_3', 'ATTR_301');
  }
  /** What an element adds to attack, 0 for a skill without one. */
  elementHurt(element: number): number {
    return element >= 1 && element <= 5 ? this.#raised(`ATTR_${1011 + element}`, `ATTR_${1016 + element}`) : 0;
  }
  get dodge(): number {
    return this.#sum('ATTR_1001');
  }
  get hit(): number {
    return this.#sum('ATTR_1002');
  }
  get cirt(): number {
    return this.#sum('ATTR_1003');
  }
  get uncirt(): number {
    return this.#sum('ATTR_1004');
  }
  get cirtHurt(): number {
    return this.#sum('ATTR_1005');
  }
  get cirtResist(): number {
    return this.#sum('ATTR_1006');
  }
  get execute(): number {
    return this.#sum('ATTR_1007');
  }
  /** Life that comes back each period. */
  get restore(): number {
    return this.#raised('ATTR_1008', 'ATTR_1009');
  }
  get vampirism(): number {
    return this.#sum('ATTR_1010');
  }
  get controlAdd(): number {
    return this.#sum('ATTR_1011');
  }
  get hurtAdd(): number {
    return this.#sum('ATTR_1022');
  }
  get hurtReduction(): number {
    return this.#sum('ATTR_1023');
  }
  get littleHurtAdd(): number {
    return this.#sum('ATTR_1024');
  }
  get littleHurtReduction(): number {
    return this.#sum('ATTR_1025');
  }
  get eliteHurtAdd(): number {
    return this.#sum('ATTR_1026');
  }
  get eliteHurtReduction(): number {
    return this.#sum('ATTR_1027');
  }
  get bossHurtAdd(): number {
    return this.#sum('ATTR_1028');
  }
  get bossHurtReduction(): number {
    return this.#sum('ATTR_1029');
  }
  get moveSpeed(): number {
    return this.#raised('ATTR_1030', 'ATTR_1031');
  }
  get expAdd(): number {
    return this.#sum('ATTR_1032');
  }
  get pickingRegion(): number {
    return this.#sum('ATTR_1033');
  }
  get coolReduce(): number {
    return this.#sum('ATTR_1034');
  }
  get skillHurt(): number {
    return this.#sum('ATTR_1035');
  }
  get repel(): number {
    return this.#sum('ATTR_1036');
  }
  get skillTime(): number {
    return this.#sum('ATTR_1037');
  }
  get bulletSpeed(): number {
    return this.#sum('ATTR_1039');
  }
  /** Extra bullets a firing. */
  get fireCount(): number {
    return this.#sum('ATTR_1040');
  }
  get buletScale(): number {
    return this.#sum('ATTR_1041');
  }
  get reboundCount(): number {
    return this.#sum('ATTR_1042');
  }
  get pierceCount(): number {
    return this.#sum('ATTR_1043');
  }
  get atkSpeed(): number {
    return this.#sum('ATTR_1044');
  }
  get startLevel(): number {
    return this.#sum('ATTR_2001');
  }
  get anger(): number {
    return this.#sum('ATTR_2003');
  }
}
