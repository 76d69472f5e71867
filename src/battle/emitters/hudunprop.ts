import { baseprop } from '#battle/emitters/baseprop';

/** Shields that circle the owner. Their emitter doesn't fire: it replaces missing shields, one after another. */
export class hudunprop extends baseprop {
  lifeTime = 5000;
  /** How many it makes before it is removed; 0: no limit. */
  hudunMax = 0;
  /** The most at a time. */
  hudunOnceMax = 5;
  /** New ones are made while there are fewer than this. */
  chargeMini = 1;
  chargeOnceCount = 1;
  chargeTime = 5000;
  distance = 100;
  angleSpeed = 180;
  /** The oldest shield takes the share `blockPer` (ten-thousandths) of the owner's next blow, and is used up. */
  isBlock = false;
  blockPer = 10000;
  /** A row of `battleres` on the owner. */
  blockEftID = 0;
  /** Buffs that the owner gets for a blocked blow, and their chances. */
  blockBuff: readonly string[] = [];
  blockRate: readonly number[] = [];
}
