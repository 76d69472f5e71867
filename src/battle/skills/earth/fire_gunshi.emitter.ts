import { gunshi } from '#assets/res/config/balance/skills/earth';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { aimed, FLY_CREATE_MODEL, FLY_MODEL } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire, section } from '#battle/emitters/fireprefab';

const pieces = (size: number) =>
  fire(fire_feixing, {
    node_bullet: circle('gunshi', size),
    createModel: FLY_CREATE_MODEL.二段子弹朝向分布发射,
    count: 4,
    angles: [45, 135, 225, 315],
    span: 420,
    lifeTime: 900,
    flyModel: FLY_MODEL.穿透,
    hitCount: 99,
    fireCount: 1,
  });

/** Boulders that roll over everybody in view; at the last level they break into four. */
export default fire(
  fire_feixing,
  ...family(gunshi, ({ size, isLast }) => ({
    ...aimed(),
    node_bullet: circle('gunshi', size),
    interval: 400,
    span: 300,
    lifeTime: 4200,
    flyModel: FLY_MODEL.穿透,
    hitCount: 99,
    isViewKick: true,
    repel: 40,
    sectionFire: isLast ? section(pieces(size / 2), { dmgFactor: 5000 }) : undefined,
  })),
);
