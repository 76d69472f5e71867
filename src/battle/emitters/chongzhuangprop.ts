import { baseprop } from '#battle/emitters/baseprop';
import { BULLET_WARN_TYPE } from '#data/commondefine';

/** A charge: the owner itself runs at its target. Its warning is as long as its way and as wide as its body. */
export class chongzhuangprop extends baseprop {
  override isCheckTriggerDis = true;
  override warnType = BULLET_WARN_TYPE.方形;
  ramDis = 0;
  /** px a second. */
  ramSpeed = 200;
}
