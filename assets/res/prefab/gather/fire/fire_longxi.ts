import { fire_yuandi } from '#battle/fire/fire_yuandi';
import { ANGLE_SYNC_TYPE } from '#battle/fire/yuandiprop';
import { sector } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** A long breath of fire to where the hero goes; at last one backwards too. */
export default fire(
  fire_yuandi,
  ...family(fights[25], ({ size }) => ({
    node_bullet: sector('longxi', size, 60),
    angleSyncType: ANGLE_SYNC_TYPE.同步朝向,
    angles: [0, 180, 90, 270, 45],
    isFollowAngle: true,
    lifeTime: 1500,
    hurtDelay: 250,
  })),
);
