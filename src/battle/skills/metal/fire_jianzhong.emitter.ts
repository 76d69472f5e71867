import { jianzhong } from '#assets/res/config/balance/skills/metal';
import { circle } from '#battle/emitters/bulletnode';
import { DINGDIAN_CREATE_TYPE } from '#battle/emitters/dingdianprop';
import { family } from '#battle/emitters/family';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire } from '#battle/emitters/fireprefab';

/** px from one sword to the next. */
const STEP = 110;

const cross = (arms: number, count: number) =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((i % arms) / arms) * 2 * Math.PI;
    const way = STEP * (1 + Math.floor(i / arms));
    return { x: way * Math.cos(angle), y: way * Math.sin(angle) };
  });

/** Swords grow out of the ground in a cross, from the hero outwards; at the last level in a star. */
export default fire(
  fire_dingdian,
  ...family(jianzhong, ({ size, count, isLast }) => ({
    node_bullet: circle('jianzhong', size),
    createType: DINGDIAN_CREATE_TYPE.固定坐标,
    createPosList: cross(isLast ? 8 : 4, count + 3),
    interval: 40,
    lifeTime: 350,
  })),
);
