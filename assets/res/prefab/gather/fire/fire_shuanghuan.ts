import { fire_yuandi } from '#battle/fire/fire_yuandi';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';

/** A ring of frost about the hero; at last a second one follows. */
export default fire(
  fire_yuandi,
  ...family(({ at, size, isLast }) => ({
    node_bullet: circle('shuanghuan', size * at(150, 160, 172, 185, 200, 220)),
    triggerTime: at(3700, 3600, 3500, 3300, 3100, 2800),
    lifeTime: 450,
    count: isLast ? 2 : 1,
    intervals: [0, 400, 800, 1200, 1600],
    isFollow: false,
  })),
);
