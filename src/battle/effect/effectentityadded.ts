import { effectentity } from '#battle/effect/effectentity';
import type { DamageInfo } from '#battle/world/cacudamage';
import { commondefine } from '#data/commondefine';

/** Of parameter 2: with each strike that the owner takes, or deals. Everything else hurts the owner by and by. */
const [TAKEN, DEALT] = [4, 6];
/** Of parameters 2 and 6. Shares of anything else don't hurt who is immune to them. */
const ATTACK = 3;

/**
 * More damage: 1 from strikes of which skill, 2 a share of what (1 the owner's life, 2 what is left of it, 3 the source's
 * attack, 7 what the owner has lost, else the source's life; 4, 6 see above), 3 the share, 4 flat, 5 display; 6 and 7 at
 * most such a share; 8: 1 also at once, 9 ms between two.
 */
export class effectentityadded extends effectentity {
  static readonly groupID = 6;
  readonly #from = this.number(2);
  readonly #period = this.number(9);
  #time = 0;

  override active(): void {
    if (this.number(8) === 1) this.#hurt();
  }

  override onTimer(ms: number): void {
    this.#time += ms;
    if (this.#time < this.#period) return;
    this.#time -= this.#period;
    this.#hurt();
  }

  override checkEffectBySelf(info: DamageInfo): void {
    if (this.#from === TAKEN && this.isOf(info.skill.skillID)) {
      this.owner.addHp(-this.#worth(info.dmg, this.owner.attrPart.curHp), info.atker);
    }
  }

  override checkEffectByAtker(info: DamageInfo): void {
    if (this.#from === DEALT && this.isOf(info.skill.skillID)) {
      info.defer.addHp(-this.#worth(info.dmg, this.owner.attrPart.curHp), info.atker);
    }
  }

  #hurt(): void {
    if (this.#from === TAKEN || this.#from === DEALT) return;
    const { owner, source } = this;
    const { hp, curHp } = owner.attrPart;
    const { atk, hp: sourceHp } = source.attrPart;
    const hurt = this.#worth({ 1: hp, 2: curHp, [ATTACK]: atk, 7: hp - curHp }[this.#from] ?? sourceHp, hp);
    if (hurt <= 0) return;
    this.buff.showEftRes(this.number(5));
    owner.addHp(-hurt, source);
  }

  /** `second`: what 2 means as parameter 6. */
  #worth(base: number, second: number): number {
    const { owner, source } = this;
    const limit = this.number(6);
    const worth = this.#share(this.#from, base, this.number(3), this.number(4));
    if (limit <= 0) return worth;
    const { atk, hp } = source.attrPart;
    const of = [0, owner.attrPart.hp, second, atk][limit] ?? hp;
    return Math.min(worth, this.#share(limit, of, this.number(7), 0));
  }

  #share(from: number, base: number, share: number, flat: number): number {
    if (from !== ATTACK && this.owner.buffPart.isImmunityByType(commondefine.IM_PERHP)) return this.number(4);
    return Math.ceil((base * share) / 10000 + flat);
  }
}
