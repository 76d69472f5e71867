import { circle } from '#battle/emitters/bulletnode';
import { FIND_TARGET_TYPE, FLY_CREATE_MODEL, homing } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

/** Three fox fires that seek foes. */
export default fire(fire_feixing, {
  ...{ id: 1, triggerTime: 3000, node_bullet: circle('huhuo', 16), count: 3, interval: 120, span: 420, lifeTime: 2600 },
  ...{ createModel: FLY_CREATE_MODEL.地图固定角度分布发射, angles: [90, 210, 330] },
  autofindtarget: homing({ findTargetType: FIND_TARGET_TYPE.离当前子弹最近, lockAngleSpeed: 260 }),
});
