import { baseentity } from '#battle/entity/baseentity';
import type { role } from '#battle/role/role';
import { ANIMAL_STATUS, ENTITY_TYPE } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { angleOf, cosOf, lengthOf, sinOf } from '#engine/angles';

/** A beast that comes into a battle. */
export interface BeastRecord {
  /** Its figure, `model/animal/<code>`. */
  readonly code: string;
  /** Row of `skill`. */
  readonly skill: number;
  /** 1 left of its master, 2 right. */
  readonly pos: number;
}

/** px: how far its master may go, its first place beside him, how far it strolls, and the room between beasts. */
const LEASH = 200;
const SIDE = 200;
const STROLL = 150;
const ROOM = 70;
/** Seconds before it runs after its master, and of rest between two strolls. */
const WAIT_TIME = 1;
const REST = 5;

const { WAIT, FOLLOW, XUNLUO } = ANIMAL_STATUS;

/** Runs along with a hero and fights at his side; it is dead only while he is. */
export class animal extends baseentity {
  readonly type = ENTITY_TYPE.ANIM;
  status = WAIT;
  #wait = WAIT_TIME;
  #rest = 0;
  /** px left of the stroll. */
  #stroll = 0;

  constructor(
    override readonly master: role,
    readonly record: BeastRecord,
  ) {
    super(master.battle);
    this.attrPart.setBaseAttr(master.attrPart.baseAttr);
    this.skillPart.addSkill(clientdb.instance.getSkillByCfgID(record.skill));
    this.resetPos();
  }

  /** Beside its master. */
  resetPos(): void {
    this.x = this.master.x + (this.record.pos === 1 ? -SIDE : SIDE);
    this.y = this.master.y;
  }

  override isDead(): boolean {
    return this.master.isDead();
  }

  override onTimer(dt: number): void {
    if (this.isDead()) return;
    super.onTimer(dt);
    this.#wait -= dt;
    const x = this.master.x - this.x;
    const y = this.master.y - this.y;
    if (lengthOf(x, y) > LEASH) {
      this.#rest = 0;
      if (this.#wait <= 0) {
        this.status = FOLLOW;
        this.stopRepel();
        this.angle = angleOf(x, y);
        this.#step(dt);
      }
    } else if (this.status === XUNLUO) {
      this.#stroll -= this.#step(dt);
      if (this.#stroll <= 0) this.status = WAIT;
    } else {
      this.status = WAIT;
      this.#wait = WAIT_TIME;
      this.#rest += dt;
      if (this.#rest > REST) this.#setOut();
    }
    this.#keepApart();
  }

  #setOut(): void {
    const way = this.battle.random.whole(0, 360);
    const x = this.master.x + cosOf(way) * STROLL - this.x;
    const y = this.master.y + sinOf(way) * STROLL - this.y;
    this.#rest = 0;
    this.#stroll = lengthOf(x, y);
    this.angle = angleOf(x, y);
    this.status = XUNLUO;
  }

  /** Returns the px walked. */
  #step(dt: number): number {
    const way = this.moveSpeed * dt;
    const x = cosOf(this.angle) * way;
    this.orient = x < 0 ? -1 : 1;
    this.moveTo(this.x + x, this.y + sinOf(this.angle) * way);
    return way;
  }

  /** Moves away from a beast that is too near. */
  #keepApart(): void {
    for (const other of this.battle.rolesystem.animalList) {
      const x = this.x - other.x;
      const y = this.y - other.y;
      const distance = lengthOf(x, y);
      if (other === this || !distance || distance >= ROOM) continue;
      this.moveTo(this.x + (x / distance) * (ROOM - distance) * 0.1, this.y + (y / distance) * (ROOM - distance) * 0.1);
    }
  }

  /** Nothing hurts or heals it. */
  override onDamage(): void {}
  override addHp(): void {}
}
