import { shilin } from '#assets/res/config/balance/skills/earth';
import { SECTION_FIRE_OPPO } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { around, family } from '#battle/emitters/family';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire, section } from '#battle/emitters/fireprefab';

const ring = (size: number, count: number, distance: number) => ({
  node_bullet: circle('shilin', size),
  count,
  angles: around(count),
  distance,
  isFollow: false,
  lifeTime: 500,
  repel: 50,
});

/** A ring of stones breaks out of the ground; at the last level a wider one follows. */
export default fire(
  fire_yuandi,
  ...family(shilin, ({ size, count, isLast }) => ({
    ...ring(size, count, 150),
    sectionFire: isLast
      ? section(fire(fire_yuandi, { ...ring(size, count, 260), fireCount: 1 }), {
          sectionFireOppo: SECTION_FIRE_OPPO.发射器触发时触发,
          firstTiggerTime: 150,
        })
      : undefined,
  })),
);
