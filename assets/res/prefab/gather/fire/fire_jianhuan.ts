import { fire_weirao } from '#battle/fire/fire_weirao';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';

/** Swords that circle the hero; at last without a pause. */
export default fire(
  fire_weirao,
  ...family(({ at, size, isLast }) => {
    const count = at(2, 3, 3, 4, 5, 6);
    return {
      node_bullet: circle('jianhuan', size * at(26, 26, 28, 28, 30, 32)),
      triggerTime: 7000,
      lifeTime: isLast ? 7000 : at(4000, 4000, 4500, 5000, 5500, 7000),
      count,
      angles: Array.from({ length: count + 3 }, (_, i) => (360 / count) * (i + (i < count ? 0 : 0.5))),
      distance: 150,
      angleSpeed: 200,
    };
  }),
);
