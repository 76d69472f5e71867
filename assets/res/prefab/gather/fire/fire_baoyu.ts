import { fire_feixing } from '#battle/fire/fire_feixing';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Needles in all directions; at last they bounce off the edge of the view. */
export default fire(
  fire_feixing,
  ...family(fights[6], ({ size, isLast }) => ({
    node_bullet: circle('baoyu', size),
    interval: 25,
    span: 800,
    lifeTime: isLast ? 1500 : 900,
    isViewKick: isLast,
  })),
);
