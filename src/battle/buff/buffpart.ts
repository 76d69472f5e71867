import { buffentity } from '#battle/buff/buffentity';
import type { EffectEvent, effectentity } from '#battle/effect/effectentity';
import type { baseentity } from '#battle/entity/baseentity';
import { basepart } from '#battle/entity/basepart';
import type { DamageInfo } from '#battle/world/cacudamage';
import { LiveList } from '#battle/world/livelist';
import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import type { BuffLevel } from '#data/tables/tables';

/** What happens when the owner already has a buff of the same id. */
enum RULE {
  /** The old buff rises by one level, up to `MaxAddTimes`. */
  RISE = 0,
  HIGHER_WINS = 1,
  REPLACE = 2,
  FIRST_STAYS = 3,
  /** Both stay, up to `MaxAddTimes` at a time. */
  PARALLEL = 4,
}

interface DelayedBuff {
  valid: boolean;
  buffID: number;
  level: number;
  /** Milliseconds. */
  time: number;
  source: baseentity;
}

/** `dmgType` of damage that a buff does: `checkEffectByAtker` and `checkEffectBySelf` are not called for it. */
const FROM_BUFF = 5;

const db = clientdb.instance;

/** A fighter's buffs. All events and questions for their effects go through here. */
export class buffpart extends basepart {
  readonly #buffs = new LiveList<buffentity>();
  /** The effects of all buffs, the oldest first. */
  readonly #effects = new LiveList<effectentity>();
  readonly #delayed = new LiveList<DelayedBuff>();

  /** The oldest first; one that has ended is no longer `valid`. */
  get buffs(): readonly buffentity[] {
    return this.#buffs.items;
  }

  // --- coming and going

  trigBuff(buffID: number, level: number, source: baseentity): void {
    const asked = db.getBuffData(buffID, level);
    const base = db.getBuffList(buffID);
    if (!asked || !base || this.bindEntity.isDead()) return;
    const { ReplaceRule: rule, MaxAddTimes: most } = base;
    if (rule === RULE.PARALLEL) {
      if (this.count(buffID) < most) this.#apply(asked, source);
      return;
    }
    const old = this.buffs.findLast((buff) => buff.valid && buff.buffID === buffID);
    const next = rule === RULE.RISE && old ? base[old.level < most ? old.level + 1 : old.level] : asked;
    const stays = old && (rule === RULE.FIRST_STAYS || (rule === RULE.HIGHER_WINS && old.level >= level));
    if (!next || stays) {
      this.#dispel(asked);
      return;
    }
    old?.destroy();
    this.#apply(next, source);
  }

  addDelayBuff(buffID: number, level: number, time: number, source: baseentity): void {
    this.#delayed.add({ valid: true, buffID, level, time, source });
  }

  /** Ends the oldest buff of an id. */
  removeBuff(buffID: number): void {
    this.buffs.find((buff) => buff.valid && buff.buffID === buffID)?.destroy();
  }

  count(buffID: number): number {
    let count = 0;
    for (const buff of this.buffs) if (buff.valid && buff.buffID === buffID) count++;
    return count;
  }

  /** Ends all buffs without starting those of `endBuff`. Buffs with `buffType` 2 only end with `all`. */
  clear(all = false): void {
    for (const buff of [...this.buffs]) if (buff.valid && (all || buff.data.buffType !== 2)) buff.destroy(true);
  }

  #apply(data: BuffLevel, source: baseentity): void {
    const buff = new buffentity(data, this.bindEntity, source);
    if (!buff.isImmunity) {
      // Added before it begins: its effects look for it in the list.
      this.#buffs.add(buff);
      for (const effect of buff.effects) this.#effects.add(effect);
      buff.active();
    }
    this.#dispel(data);
  }

  #dispel({ DispelBufByFlag: ids, dispelPct }: BuffLevel): void {
    if (!ids.length || !this.battle.random.isChanceHitRand(dispelPct)) return;
    for (const id of ids) this.removeBuff(id);
  }

  override onTimer(dt: number): void {
    const ms = dt * 1000;
    const delayed = this.#delayed.items;
    if (delayed.length) {
      for (let i = delayed.length - 1; i >= 0; i--) {
        const one = delayed[i];
        one.time -= ms;
        if (one.time > 0) continue;
        one.valid = false;
        this.trigBuff(one.buffID, one.level, one.source);
      }
      this.#delayed.sweep();
    }
    if (!this.buffs.length) return;
    for (let i = this.buffs.length - 1; i >= 0; i--) if (this.buffs[i].valid) this.buffs[i].onTimer(ms);
    this.#buffs.sweep();
    this.#effects.sweep();
  }

  // --- events

  /** Hands an event to every effect, the newest buff first. */
  tell<Event extends EffectEvent>(event: Event, ...values: Parameters<effectentity[Event]>): void {
    for (let i = this.buffs.length - 1; i >= 0; i--) {
      for (const effect of this.buffs[i].effects) {
        if (effect.valid) (effect[event] as (...values: unknown[]) => void)(...values);
      }
    }
  }

  /** A judge event (`effectentity.checkAttrJudeg`). */
  judge(event: number, first: baseentity | null, second: baseentity | null, skillID: number): void {
    this.tell('checkAttrJudeg', event, first, second, skillID);
    this.tell('checkBuffJudeg', event, first, second, skillID);
  }

  // --- questions

  /** `code`: one of `commondefine.IM_...`. Every call rolls the chance anew. */
  isImmunityByType(code: number): boolean {
    for (const effect of this.#effects.items) if (effect.valid && effect.isImmunityByType(code)) return true;
    return false;
  }
  isDizziness(): boolean {
    return this.#isUnder('isDizziness', commondefine.IM_DIZZINESS);
  }
  isChaos(): boolean {
    return this.#isUnder('isChaos', commondefine.IM_CHAOS);
  }
  #isUnder(control: 'isDizziness' | 'isChaos', code: number): boolean {
    if (!this.buffs.length || this.isImmunityByType(code)) return false;
    for (const effect of this.#effects.items) if (effect.valid && effect[control]()) return true;
    return false;
  }

  // --- a strike that the owner takes

  /** Applies the buffs of both fighters to a strike: they change `info.dmg`. */
  checkBuffEffect(info: DamageInfo): void {
    if (info.dmg <= 0) return;
    this.#let('calcEffectDamage', info);
    if (info.dmgType !== FROM_BUFF) {
      info.atker.buffPart.#let('checkEffectByAtker', info);
      this.#let('checkEffectBySelf', info);
    }
    info.dmg = Math.ceil(info.dmg);
    // The newest shield first; each takes what is left of the damage.
    const effects = this.#effects.items;
    for (let i = effects.length - 1; i >= 0 && info.dmg > 0; i--) {
      if (effects[i].valid) info.dmg += effects[i].calcShields(info);
    }
    info.dmg = Math.ceil(info.dmg + this.#lockHp(info));
    if (info.dmg >= 0) return;
    // A lock on life can demand more life than there is: the difference is healed.
    this.bindEntity.addHp(-info.dmg, this.bindEntity);
    info.dmg = 0;
  }

  /** Effects that are added during the loop are first called at the next strike. */
  #let(work: 'calcEffectDamage' | 'checkEffectByAtker' | 'checkEffectBySelf', info: DamageInfo): void {
    const effects = this.#effects.items;
    for (let i = 0, count = effects.length; i < count; i++) if (effects[i].valid) effects[i][work](info);
  }

  /** Only the first lock counts. */
  #lockHp(info: DamageInfo): number {
    for (const effect of this.#effects.items) {
      const change = effect.valid ? effect.calcLockHpDamage(info) : null;
      if (change !== null) return change;
    }
    return 0;
  }
}
