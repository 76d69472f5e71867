import { baseprop } from '#battle/emitters/baseprop';

export enum DINGDIAN_CREATE_TYPE {
  /** At one of the foes within `triggerDis`, with `isCheckTriggerDis`; otherwise anywhere in view. */
  随机目标 = 0,
  固定坐标 = 1,
}

/** At a point: strikes from the sky, and what lies on the ground. */
export class dingdianprop extends baseprop {
  lifeTime = 5000;
  /** Ends with its own animation. */
  isCompleteRm = true;
  count = 1;
  /** Between two bullets of a firing. */
  interval = 0;
  /** It ends after so many hits; 0: it strikes on. */
  maxHurtCount = 0;
  createType = DINGDIAN_CREATE_TYPE.随机目标;
  /** From the owner, a bullet each; one without an entry lies there. */
  createPosList: readonly { readonly x: number; readonly y: number }[] = [];
  /** px a second that it draws to its middle who touches it. */
  adsorbVal = 0;
}
