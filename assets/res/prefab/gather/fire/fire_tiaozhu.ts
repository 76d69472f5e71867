import { aimed, FLY_MODEL } from '#battle/fire/feixingprop';
import { fire_feixing } from '#battle/fire/fire_feixing';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Drops that bounce between foes and the edges of the view. */
export default fire(
  fire_feixing,
  ...family(fights[21], ({ size, foes }) => ({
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
