import { yunxing } from '#assets/res/config/balance/skills/fire';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire } from '#battle/emitters/fireprefab';

/** Slow and heavy: stars that fall on single foes. */
export default fire(
  fire_dingdian,
  ...family(yunxing, ({ size }) => ({
    node_bullet: circle('yunxing', size),
    isCheckTriggerDis: true,
    triggerDis: 520,
    interval: 220,
    isOpenWarn: true,
    warnTime: 450,
    lifeTime: 400,
  })),
);
