import { fire_yuandi } from '#battle/fire/fire_yuandi';
import { ANGLE_SYNC_TYPE } from '#battle/fire/yuandiprop';
import { sector } from '#battle/skill/bulletnode';
import { fire } from '#battle/skill/fireprefab';

/** The ground breaks open before the hero, three times. */
export default fire(fire_yuandi, {
  id: 1,
  fireCount: 3,
  triggerTime: 350,
  node_bullet: sector('dilie', 300, 90),
  angleSyncType: ANGLE_SYNC_TYPE.同步朝向,
  angles: [0, 180],
  isFollow: false,
  lifeTime: 450,
});
