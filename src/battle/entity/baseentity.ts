import { buffpart } from '#battle/buff/buffpart';
import { attrpart } from '#battle/entity/attrpart';
import type { basepart } from '#battle/entity/basepart';
import { skillpart } from '#battle/entity/skillpart';
import type { DamageInfo } from '#battle/world/cacudamage';
import { mover } from '#battle/world/mover';
import { commondefine, ENTITY_TYPE } from '#data/commondefine';
import { cosOf, sinOf } from '#engine/angles';
import { easings } from '#engine/time/easing';

/** A shield that blocks a blow: `blockDmg` returns the damage that it lets through. */
export interface Blocker {
  blockDmg(damage: number): number;
}

/** A fighter: hero, beast or monster. It stands on (x, y), the middle of its lower edge. */
export abstract class baseentity extends mover {
  abstract readonly type: ENTITY_TYPE;
  /** The player whose hero it is, otherwise 0. */
  roleID = 0;
  /** `ENEMY_TYPE` of a monster, otherwise 0. */
  rank = 0;
  /** Monsters of different layers don't push each other. */
  layer = 1;
  /** The hero whom a beast follows. */
  master: baseentity | null = null;
  width = 60;
  height = 60;
  /** The circle that others touch; its middle is `middle` px above the feet. */
  radius = 30;
  middle = 30;
  /** The side it looks to: 1 right, -1 left. */
  orient: 1 | -1 = 1;
  readonly attrPart = new attrpart(this);
  readonly skillPart = new skillpart(this);
  readonly buffPart = new buffpart(this);
  /** What steers it, in this order. */
  aiParts: basepart[] = [];
  /** Shields that take the next blow for it, the oldest first. */
  readonly blockers: Blocker[] = [];
  /** A charge moves it instead of its AI. */
  isPauseAI = false;
  #angle = 0;
  // The current knock-back: its way, its seconds, and how many of them have passed.
  #slideX = 0;
  #slideY = 0;
  #slideTime = 0;
  #slid = 0;

  /** A hero or a hero's beast. */
  get isOfHeroes(): boolean {
    return this.type === ENTITY_TYPE.ROLE || this.type === ENTITY_TYPE.ANIM;
  }

  /** Where it faces, in degrees counter-clockwise from the right; reversed while it is confused. */
  get angle(): number {
    return this.buffPart.isChaos() ? (this.#angle + 180) % 360 : this.#angle;
  }
  set angle(value: number) {
    this.#angle = value;
  }

  get centerX(): number {
    return this.x;
  }
  get centerY(): number {
    return this.y + this.middle;
  }

  get moveSpeed(): number {
    return this.attrPart.moveSpeed;
  }

  isDead(): boolean {
    return this.attrPart.curHp === 0;
  }
  /** Its timers pause while it is dead. */
  get live(): boolean {
    return !this.isDead();
  }
  /** Whether others may aim at it. */
  isCanFound(): boolean {
    return !this.isDead();
  }

  onTimer(dt: number): void {
    if (this.#slideTime > 0) this.#slide(dt);
    if (this.isDead()) return;
    this.attrPart.onTimer(dt);
    this.skillPart.onTimer(dt);
    this.buffPart.onTimer(dt);
    if (!this.isPauseAI) for (const part of this.aiParts) part.onTimer(dt);
  }

  /** A step that it takes itself; a stunned fighter doesn't move. */
  moveTo(x: number, y: number): void {
    if (this.buffPart.isDizziness()) return;
    this.x = x;
    this.y = y;
  }

  // --- knock-back

  isRepel(): boolean {
    return this.#slideTime > 0;
  }

  /** Pushes it back from where it faces; ignored during another knock-back. */
  repel(attacker: baseentity, distance: number, seconds: number): void {
    if (this.isRepel() || this.buffPart.isImmunityByType(commondefine.IM_HITBACK)) return;
    const way = distance * (1 + attacker.attrPart.repel / 10000);
    if (way <= 0) return;
    this.#slideX = -cosOf(this.#angle) * way;
    this.#slideY = -sinOf(this.#angle) * way;
    this.#slideTime = seconds;
    this.#slid = 0;
  }
  stopRepel(): void {
    this.#slideTime = 0;
  }

  #slide(dt: number): void {
    const before = easings.circOut(this.#slid / this.#slideTime);
    this.#slid = Math.min(this.#slid + dt, this.#slideTime);
    const share = easings.circOut(this.#slid / this.#slideTime) - before;
    this.x += this.#slideX * share;
    this.y += this.#slideY * share;
    if (this.#slid >= this.#slideTime) this.#slideTime = 0;
  }

  // --- life

  /** Takes a strike, with the damage that the formula gave. */
  abstract onDamage(info: DamageInfo): void;
  /** Heals, or hurts with a negative value, outside the damage formula; past the maximum only with `allowOver`. */
  abstract addHp(value: number, source: baseentity | null, allowOver?: boolean): void;
  /** Damage that its shields let through. */
  protected checkBlockDamage(damage: number): number {
    return damage > 0 && this.blockers.length ? this.blockers[0].blockDmg(damage) : damage;
  }

  /** Called when one of its emitters fires; the blow falls after `_warnTime` ms. */
  doAtk(_warnTime: number): void {}
}
