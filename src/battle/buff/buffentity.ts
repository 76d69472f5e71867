import { buffRef } from '#battle/buff/buffref';
import type { effectentity } from '#battle/effect/effectentity';
import { effectKinds } from '#battle/effect/effectkinds';
import type { baseentity } from '#battle/entity/baseentity';
import type { BuffLevel } from '#data/tables/tables';

/** Milliseconds that a buff for the whole battle lasts. */
const WHOLE_BATTLE = 3_600_000;

/** One level of a buff on a fighter, with the effects that it brings. */
export class buffentity {
  valid = true;
  readonly effects: effectentity[] = [];
  /** The owner is immune to one of its effects: the buff never begins. */
  readonly isImmunity: boolean = false;
  /** Milliseconds left. */
  time: number;
  readonly #fullTime: number;

  constructor(
    readonly data: BuffLevel,
    readonly owner: baseentity,
    readonly source: baseentity,
  ) {
    this.time = data.time === -1 ? WHOLE_BATTLE : data.time;
    for (const row of Object.values(data.effect)) {
      const kind = row && effectKinds.get(row.groupID);
      if (!kind) continue;
      const effect = new kind(this, row);
      if (effect.isImmunity) {
        this.isImmunity = true;
        this.effects.length = 0;
        break;
      }
      this.effects.push(effect);
      if (effect.isControl) this.time *= 1 + Math.max(source.attrPart.controlAdd, 0) / 10000;
    }
    this.#fullTime = this.time;
  }

  get buffID(): number {
    return this.data.buffID;
  }
  get level(): number {
    return this.data.level;
  }
  /** Its category; 2: it harms the owner. */
  get effectType(): number {
    return this.data.effectType || 1;
  }

  resetTime(): void {
    this.time = this.#fullTime;
  }

  active(): void {
    for (const effect of this.effects) if (effect.valid) effect.active();
    this.showEftRes(this.data.bResID);
  }

  onTimer(ms: number): void {
    this.time -= ms;
    for (let i = this.effects.length - 1; i >= 0; i--) if (this.effects[i].valid) this.effects[i].onTimer(ms);
    if (this.valid && this.time <= 0) this.destroy();
  }

  /** Ends the buff. Unless `silent`, the buffs of `endBuff` follow. */
  destroy(silent = false): void {
    this.valid = false;
    this.showEftRes(this.data.eResID);
    for (const effect of this.effects) effect.removeSelf();
    if (silent) return;
    const { endBuff, endPct, endTime } = this.data;
    const { buffPart, battle } = this.owner;
    endBuff.forEach((text, i) => {
      if (!battle.random.isChanceHitRand(endPct[i] ?? 0)) return;
      const { buffID, buffLevel } = buffRef(text);
      if (endTime[i]) buffPart.addDelayBuff(buffID, buffLevel, endTime[i], this.source);
      else buffPart.trigBuff(buffID, buffLevel, this.source);
    });
  }

  /** Ends the owner's oldest buff of this id. */
  removeSelf(): void {
    if (this.valid) this.owner.buffPart.removeBuff(this.buffID);
  }

  /** Shows a row of `battleres` on the owner; looping animations last as long as this buff. */
  showEftRes(id: number): void {
    if (id) this.owner.battle.eftsystem.showEftRes(this.owner, id, this);
  }
  /** Ends this buff's looping animations of a row of `battleres`. */
  clearAnimEftList(id: number): void {
    this.owner.battle.eftsystem.clearEftRes(this.owner, id, this);
  }
}
