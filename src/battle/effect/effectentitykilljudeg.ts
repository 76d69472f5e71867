import { effectentity } from '#battle/effect/effectentity';

/** Gives the owner buffs for kills. 1: of which ranks (`ENEMY_TYPE`); 2: how many; 3: buffs; 4: 1 only once. */
export class effectentitykilljudeg extends effectentity {
  static readonly groupID = 19;
  readonly #ranks = this.list(1).map(Number);
  #kills = 0;

  override killEnemy(rank: number): void {
    if (!this.#ranks.includes(rank) || ++this.#kills !== this.number(2)) return;
    this.#kills = 0;
    this.trigBuffs(3, this.owner);
    if (this.number(4) === 1) this.buff.removeSelf();
  }
}
