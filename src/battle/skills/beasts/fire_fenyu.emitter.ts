import { circle } from '#battle/emitters/bulletnode';
import { around } from '#battle/emitters/family';
import { FLY_CREATE_MODEL, FLY_MODEL } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

const COUNT = 8;

/** Burning feathers all around. */
export default fire(fire_feixing, {
  ...{ id: 1, triggerTime: 3200, node_bullet: circle('fenyu', 18), count: COUNT, span: 560, lifeTime: 700 },
  ...{
    createModel: FLY_CREATE_MODEL.地图固定角度分布发射,
    angles: around(COUNT),
    flyModel: FLY_MODEL.穿透,
    hitCount: 2,
  },
});
