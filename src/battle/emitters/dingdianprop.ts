import { baseprop } from '#battle/emitters/baseprop';

export enum DINGDIAN_CREATE_TYPE {
  /** At one of the foes within `triggerDis`, with `isCheckTriggerDis`; otherwise anywhere in view. */
  随机目标 = 0,
  固定坐标 = 1,
}

/** Bullets at a point: strikes from the sky, and areas on the ground. */
export class dingdianprop extends baseprop {
  lifeTime = 5000;
  /** It ends with its animation. */
  isCompleteRm = true;
  count = 1;
  /** Time between two bullets of a firing. */
  interval = 0;
  /** Hits after which it ends; 0: no limit. */
  maxHurtCount = 0;
  createType = DINGDIAN_CREATE_TYPE.随机目标;
  /** Place of each bullet, seen from the owner; a bullet without an entry lies at the owner. */
  createPosList: readonly { readonly x: number; readonly y: number }[] = [];
  /** px a second by which it pulls those who touch it to its middle. */
  adsorbVal = 0;
}
