import { effectentity } from '#battle/effect/effectentity';
import type { DamageInfo } from '#battle/world/cacudamage';
import { commondefine } from '#data/commondefine';

/** Parameter 2: with each strike that the owner takes, or deals. With other values it hurts the owner periodically. */
const [TAKEN, DEALT] = [4, 6];
/** Parameters 2 and 6: the source's attack. `IM_PERHP` makes immune to shares of anything else. */
const ATTACK = 3;

/**
 * More damage. 1: id of the skill that strikes, 0 for all; 2: a share of what (1 the owner's life, 2 its remaining
 * life, 3 the source's attack, 7 the life that the owner has lost, else the source's life; 4, 6 see above); 3: the
 * share; 4: added to it; 5: display; 6, 7: upper limit, like 2 and 3; 8: 1 also at once; 9: ms between two.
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

  /** `second`: what the limit is a share of if parameter 6 is 2. */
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
