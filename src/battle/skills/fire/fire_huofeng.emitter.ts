import { huofeng } from '#assets/res/config/balance/skills/fire';
import { circle } from '#battle/emitters/bulletnode';
import { around, family } from '#battle/emitters/family';
import { FLY_CREATE_MODEL, FLY_MODEL } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

/** Firebirds that fly a wide circle. */
export default fire(
  fire_feixing,
  ...family(huofeng, ({ size, count }) => {
    const angles = around(Math.max(count, 2));
    return {
      node_bullet: circle('huofeng', size),
      createModel: FLY_CREATE_MODEL.角色朝向分布发射,
      angles,
      angleSpeedCfg: angles.map(() => ({ angleSpeed: 105, angleSpeedAdd: 0 })),
      span: 430,
      lifeTime: 3400,
      flyModel: FLY_MODEL.穿透,
      hitCount: 99,
    };
  }),
);
