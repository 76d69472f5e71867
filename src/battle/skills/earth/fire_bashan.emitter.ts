import { bashan } from '#assets/res/config/balance/skills/earth';
import { SECTION_FIRE_OPPO } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { around, family } from '#battle/emitters/family';
import { FLY_CREATE_MODEL, FLY_MODEL } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire_weirao } from '#battle/emitters/fire_weirao';
import { fire, section } from '#battle/emitters/fireprefab';
import { burst } from '#battle/emitters/stages';

const thrown = (size: number, isLast: boolean) =>
  fire(fire_feixing, {
    node_bullet: circle('bashanthrown', size),
    createModel: FLY_CREATE_MODEL.二段子弹朝向分布发射,
    span: 700,
    lifeTime: 900,
    flyModel: FLY_MODEL.穿透,
    hitCount: 3,
    repel: 50,
    fireCount: 1,
    sectionFire: isLast
      ? section(burst('bashandust', 2 * size), { sectionFireOppo: SECTION_FIRE_OPPO.子弹命中后触发, dmgFactor: 5000 })
      : undefined,
  });

/** Rocks that circle the hero and fly off; at the last level they burst. */
export default fire(
  fire_weirao,
  ...family(bashan, ({ size, count, isLast }) => ({
    node_bullet: circle('bashan', size),
    angles: around(count),
    distance: 125,
    angleSpeed: 260,
    lifeTime: 2200,
    repel: 50,
    sectionFire: section(thrown(size, isLast)),
  })),
);
