import { tiaozhu } from '#assets/res/config/balance/skills/water';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { aimed, FLY_MODEL } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

/** Drops that bounce between foes and the edges of the view. */
export default fire(
  fire_feixing,
  ...family(tiaozhu, ({ size, foes }) => ({
    ...aimed(),
    node_bullet: circle('tiaozhu', size),
    interval: 250,
    span: 650,
    lifeTime: 4500,
    flyModel: FLY_MODEL.回弹,
    kickCount: foes,
    isViewKick: true,
  })),
);
