import { fire_yuandi } from '#battle/fire/fire_yuandi';
import { SECTION_FIRE_OPPO } from '#battle/skill/baseprop';
import { circle } from '#battle/skill/bulletnode';
import { around, family } from '#battle/skill/family';
import { fire, section } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

const ring = (size: number, count: number, distance: number) => ({
  node_bullet: circle('shilin', size),
  count,
  angles: around(count),
  distance,
  isFollow: false,
  lifeTime: 500,
  repel: 50,
});

/** A ring of stones breaks out of the ground; at last a wider one follows. */
export default fire(
  fire_yuandi,
  ...family(fights[30], ({ size, count, isLast }) => ({
    ...ring(size, count, 150),
    sectionFire: isLast
      ? section(fire(fire_yuandi, { ...ring(size, count, 260), fireCount: 1 }), {
          sectionFireOppo: SECTION_FIRE_OPPO.发射器触发时触发,
          firstTiggerTime: 150,
        })
      : undefined,
  })),
);
