import { sector } from '#battle/emitters/bulletnode';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';
import { ANGLE_SYNC_TYPE } from '#battle/emitters/yuandiprop';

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
