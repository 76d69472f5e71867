import { FLY_CREATE_MODEL, FLY_MODEL } from '#battle/fire/feixingprop';
import { fire_feixing } from '#battle/fire/fire_feixing';
import { circle } from '#battle/skill/bulletnode';
import { around } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';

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
