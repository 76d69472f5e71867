import { baseprop } from '#battle/emitters/baseprop';

/** Shields: they circle the owner and are charged one after another. Emitters of this kind don't fire. */
export class hudunprop extends baseprop {
  lifeTime = 5000;
  /** All that it makes before it leaves; 0: without end. */
  hudunMax = 0;
  /** At a time. */
  hudunOnceMax = 5;
  /** It charges while there are fewer. */
  chargeMini = 1;
  chargeOnceCount = 1;
  chargeTime = 5000;
  distance = 100;
  angleSpeed = 180;
  /** The oldest one takes the owner's next blow, a share of it in ten-thousandths, and is used up. */
  isBlock = false;
  blockPer = 10000;
  /** A row of `battleres` on the owner. */
  blockEftID = 0;
  /** What the owner gets for it, and the chances. */
  blockBuff: readonly string[] = [];
  blockRate: readonly number[] = [];
}
