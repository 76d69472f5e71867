import { baseprop } from '#battle/emitters/baseprop';

/** How a bullet turns with its owner. */
export enum ANGLE_SYNC_TYPE {
  无 = 0,
  /** Mirrored while the owner looks left. */
  同步朝面 = 1,
  /** Turned to where the owner faces. */
  同步朝向 = 2,
}

/** In place: cuts, rings and clouds at the owner. */
export class yuandiprop extends baseprop {
  lifeTime = 5000;
  /** Ends with its own animation. */
  isCompleteRm = true;
  count = 1;
  /** A bullet each; one without an entry has 0. */
  angles: readonly number[] = [0];
  intervals: readonly number[] = [0];
  /** From the owner, along its angle: of all, or a bullet each. */
  distance: number | readonly number[] = 0;
  angleSyncType = ANGLE_SYNC_TYPE.无;
  isFollow = true;
  isFollowAngle = false;
}
