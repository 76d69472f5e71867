import { circle } from '#battle/emitters/bulletnode';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire, section } from '#battle/emitters/fireprefab';
import { patch } from '#battle/emitters/stages';

/** All foes in view freeze for two seconds, also those who come a moment later. */
export default fire(fire_yuandi, {
  id: 1,
  fireCount: 1,
  node_bullet: circle('shuanghuan', 720),
  intervals: [0, 500],
  lifeTime: 450,
  isFollow: false,
  sectionFire: section(patch('bingfeng', 720, 1100, { isCheckDamage: false })),
});
