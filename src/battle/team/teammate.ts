import { basepart } from '#battle/entity/basepart';
import type { role } from '#battle/role/role';
import { ROLE_STATUS } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { cosOf, lengthOf, sinOf } from '#engine/angles';
import type { SyncMessage } from '#net/link/protocol';

/** The least seconds between two reports of a client. */
export const REPORT = 0.1;
/** In a step of `dt` seconds the copy covers `PULL * dt` of the distance to his expected place. */
const PULL = 16;
/** px from which the copy is put there at once. */
const JUMP = 300;

const { WAIT, RUN } = ROLE_STATUS;
const db = clientdb.instance;

/** Moves the copy of a teammate's hero by the messages of his own client. */
export class teammate extends basepart {
  /** Where he was last seen, and whether he was walking. */
  #x: number;
  #y: number;
  #isWalking = false;
  /** Seconds since then. */
  #age = 0;

  constructor(readonly hero: role) {
    super(hero);
    this.#x = hero.x;
    this.#y = hero.y;
  }

  hear(message: SyncMessage): void {
    const { hero } = this;
    switch (message.type) {
      case 'roleInfo':
        hero.setLife(message.curHp);
        this.#see(message.posX, message.posY, message.angle);
        break;
      case 'roleDead':
        hero.setLife(0);
        break;
      case 'roleRevive':
        hero.onRevive();
        break;
      case 'skillUp': {
        const row = db.getSkillCfg(message.id, message.level);
        if (row) hero.whenUp(() => hero.skillPart.addSkill(row));
        else console.log(`技能id为 ${message.id},等级为 ：${message.level} 的配置没找到`);
        break;
      }
      case 'useSkill':
        hero.skillPart.addSkill(db.getSkillByCfgID(message.skillID), true);
        break;
      case 'skillPool':
        hero.skillPart.skillIDList = message.skillIDList;
        break;
      case 'buff':
        hero.whenUp(() => {
          for (const { buffID, buffLevel } of message.buffList) hero.buffPart.trigBuff(buffID, buffLevel, hero);
        });
        break;
    }
  }

  /** Puts him somewhere else at once. */
  putAt(x: number, y: number): void {
    Object.assign(this.hero, { x, y });
    this.#see(x, y, this.hero.angle);
    this.#isWalking = false;
  }

  #see(x: number, y: number, angle: number): void {
    this.#isWalking = x !== this.#x || y !== this.#y;
    this.#x = x;
    this.#y = y;
    this.#age = 0;
    this.hero.angle = angle;
    if (lengthOf(x - this.hero.x, y - this.hero.y) > JUMP) Object.assign(this.hero, { x, y });
  }

  override onTimer(dt: number): void {
    const { hero } = this;
    this.#age += dt;
    // A hero who stands still sends no reports.
    if (this.#age > 2 * REPORT) this.#isWalking = false;
    const ahead = this.#isWalking ? hero.moveSpeed * Math.min(this.#age, REPORT) : 0;
    const x = this.#x + cosOf(hero.angle) * ahead - hero.x;
    const y = this.#y + sinOf(hero.angle) * ahead - hero.y;
    const share = Math.min(1, PULL * dt);
    hero.x += x * share;
    hero.y += y * share;
    hero.status = this.#isWalking ? RUN : WAIT;
    if (this.#isWalking) hero.orient = cosOf(hero.angle) < 0 ? -1 : 1;
  }
}
