import type { buffentity } from '#battle/buff/buffentity';
import { effectentity } from '#battle/effect/effectentity';
import { commondefine } from '#data/commondefine';
import type { BuffEffect } from '#data/tables/tables';

const { IM_DIZZINESS: STUN, IM_CHAOS: CHAOS } = commondefine;
/** Row of `battleres`: "immune" flies up. */
const IMMUNE = 11120;
const MOVE_SPEED = 1031;

/** Stuns or confuses the owner. 1: which, as its code of immunity; 2: share of its speed that confusion takes. */
export class effectentitycontrol extends effectentity {
  static readonly groupID = 2;
  override isControl = true;
  readonly #type = this.number(1);
  override isImmunity = this.owner.buffPart.isImmunityByType(this.#type);
  #cut = 0;

  constructor(buff: buffentity, row: BuffEffect) {
    super(buff, row);
    if (this.isImmunity) buff.showEftRes(IMMUNE);
  }

  override active(): void {
    if (!this.isChaos() || this.owner.buffPart.isImmunityByType(CHAOS)) return;
    this.#cut = this.number(2);
    this.owner.attrPart.addAttr(MOVE_SPEED, -this.#cut);
  }

  override destroy(): void {
    this.owner.attrPart.addAttr(MOVE_SPEED, this.#cut);
  }

  override isDizziness(): boolean {
    return this.#type === STUN;
  }
  override isChaos(): boolean {
    return this.#type === CHAOS;
  }
}
