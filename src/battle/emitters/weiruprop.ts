import { baseprop } from '#battle/emitters/baseprop';

/** Blades and stones that circle the owner. */
export class weiruprop extends baseprop {
  lifeTime = 5000;
  count = 1;
  /** Angle at which each begins; 0 without an entry. */
  angles: readonly number[] = [0];
  /** The circle's radius; once reached, it grows by `distanceAdd` px a second. */
  distance = 0;
  distanceAdd = 0;
  distanceMax = 1000;
  angleSpeed = 180;
  /** How much `angleSpeed` grows per second. */
  angleSpeedAdd = 0;
  angleSpeedMax = 360;
  /** It turns with its angle on the circle. */
  isSyncAngle = true;
  /** If false, it circles the point where the owner stood. */
  isFollow = true;
}
