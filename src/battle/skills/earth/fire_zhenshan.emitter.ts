import { zhenshan } from '#assets/res/config/balance/skills/earth';
import { BULLET_PARENT_TYPE } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire, section } from '#battle/emitters/fireprefab';
import type { yuandiprop } from '#battle/emitters/yuandiprop';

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
export default fire(fire_yuandi, ...family(zhenshan, ({ size, count }) => shock(size, count)));
