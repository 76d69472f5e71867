import { longxi } from '#assets/res/config/balance/skills/fire';
import { sector } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';
import { ANGLE_SYNC_TYPE } from '#battle/emitters/yuandiprop';

/** A long breath of fire where the hero faces; at the last level also backwards. */
export default fire(
  fire_yuandi,
  ...family(longxi, ({ size }) => ({
    node_bullet: sector('longxi', size, 60),
    angleSyncType: ANGLE_SYNC_TYPE.同步朝向,
    angles: [0, 180, 90, 270, 45],
    isFollowAngle: true,
    lifeTime: 1500,
    hurtDelay: 250,
  })),
);
