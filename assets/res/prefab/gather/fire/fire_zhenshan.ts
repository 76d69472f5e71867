import { fire_yuandi } from '#battle/fire/fire_yuandi';
import type { yuandiprop } from '#battle/fire/yuandiprop';
import { BULLET_PARENT_TYPE } from '#battle/skill/baseprop';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire, section } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

const shock = (size: number, count: number): Partial<yuandiprop> => ({
  parentType: BULLET_PARENT_TYPE.地图底层,
  node_bullet: circle('zhenshan', size),
  count: 1,
  intervals: [0, 1000],
  isFollow: false,
  lifeTime: 320,
  repel: 60,
  sectionFire: count > 1 ? section(fire(fire_yuandi, { ...shock(size + 55, count - 1), fireCount: 1 })) : undefined,
});

/** Up to three shocks of the ground, each wider than the one before. */
export default fire(fire_yuandi, ...family(fights[31], ({ size, count }) => shock(size, count)));
