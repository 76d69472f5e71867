import { duanyue } from '#assets/res/config/balance/skills/metal';
import { sector } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';
import { ANGLE_SYNC_TYPE } from '#battle/emitters/yuandiprop';

/** A wide cut where the hero faces; at the last level also backwards. */
export default fire(
  fire_yuandi,
  ...family(duanyue, ({ size }) => ({
    node_bullet: sector('duanyue', size, 150),
    angleSyncType: ANGLE_SYNC_TYPE.同步朝向,
    angles: [0, 180, 90, 270, 0],
    intervals: [0, 180, 360, 360, 540],
    isFollow: false,
    lifeTime: 260,
    repel: 40,
  })),
);
