import { baseprop } from '#battle/emitters/baseprop';

/** How a bullet turns with its owner. */
export enum ANGLE_SYNC_TYPE {
  无 = 0,
  /** Mirrored while the owner looks left. */
  同步朝面 = 1,
  /** Turned to where the owner faces. */
  同步朝向 = 2,
}

/** Bullets at the owner: cuts, rings and clouds. */
export class yuandiprop extends baseprop {
  lifeTime = 5000;
  /** It ends with its animation. */
  isCompleteRm = true;
  count = 1;
  /** One entry per bullet; 0 without one. */
  angles: readonly number[] = [0];
  intervals: readonly number[] = [0];
  /** px from the owner, along the bullet's angle: one value for all, or an entry per bullet. */
  distance: number | readonly number[] = 0;
  angleSyncType = ANGLE_SYNC_TYPE.无;
  isFollow = true;
  isFollowAngle = false;
}
