import type { bullet } from '#battle/bullet/bullet';
import type { mapitemkind } from '#battle/map/mapitemkind';
import { touches } from '#battle/world/contacts';
import { gathercomponent } from '#battle/world/gathercomponent';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { lengthOf } from '#engine/angles';

/** Seconds from the break to what falls out. */
const BREAK = 0.35;

/** A jar or the like: the heroes' bullets break it, and something falls out. */
export class mapitem extends gathercomponent {
  readonly radius = 28;
  isBroken = false;
  /** Seconds since it broke. */
  brokenTime = 0;
  /** Hits left until it breaks. */
  #life: number;
  readonly #touching = new Set<bullet>();
  /** Milliseconds that the hero has been too far away. */
  #lost = 0;

  constructor(
    battle: gathercontrol,
    readonly kind: mapitemkind,
    public x: number,
    public y: number,
  ) {
    super(battle);
    this.#life = kind.data.life;
  }

  get centerX(): number {
    return this.x;
  }
  get centerY(): number {
    return this.y + this.radius;
  }

  onTimer(dt: number): void {
    if (!this.isBroken) {
      this.#feel();
      this.#stayNear(dt);
      return;
    }
    this.brokenTime += dt;
    if (this.brokenTime < BREAK) return;
    this.valid = false;
    const { itemsystem, random } = this.battle;
    const drop = this.kind.drop((min, max) => random.whole(min, max));
    if (drop) itemsystem.createItem(drop, this.x, this.y);
  }

  /** A bullet counts once for each contact. */
  #feel(): void {
    for (const one of this.battle.bulletsystem.bulletList) {
      if (!one.valid || one.isAtHeroes || one.isWarning || one.isDeaf) continue;
      if (!touches(one, this)) this.#touching.delete(one);
      else if (!this.#touching.has(one)) {
        this.#touching.add(one);
        this.#life--;
      }
    }
    if (this.#life > 0) return;
    this.isBroken = true;
    this.battle.eftsystem.playSound('battle', 'shatter');
  }

  /** Removes it when the hero has been far away for a while; it comes again elsewhere. */
  #stayNear(dt: number): void {
    const { dis, time } = this.kind.data.recoveryCfg;
    const hero = this.battle.rolesystem.getMyRole();
    const isFar = dis > 0 && hero !== null && lengthOf(hero.x - this.x, hero.y - this.y) > dis;
    this.#lost = isFar ? this.#lost + dt * 1000 : 0;
    if (!isFar || this.#lost < time) return;
    this.valid = false;
    this.kind.count++;
  }
}
