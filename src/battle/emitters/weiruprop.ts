import { baseprop } from '#battle/emitters/baseprop';

/** Around the owner: blades and stones that circle it. */
export class weiruprop extends baseprop {
  lifeTime = 5000;
  count = 1;
  /** Where each begins; one without an entry at 0. */
  angles: readonly number[] = [0];
  /** The circle's radius, reached at once; then it grows by `distanceAdd` px a second. */
  distance = 0;
  distanceAdd = 0;
  distanceMax = 1000;
  angleSpeed = 180;
  /** Gained a second. */
  angleSpeedAdd = 0;
  angleSpeedMax = 360;
  /** Turned like its way. */
  isSyncAngle = true;
  /** Otherwise about the point where the owner stood. */
  isFollow = true;
}
