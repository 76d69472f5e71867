import { fire_yuandi } from '#battle/fire/fire_yuandi';
import { patch } from '#battle/fire/stages';
import { circle } from '#battle/skill/bulletnode';
import { fire, section } from '#battle/skill/fireprefab';

/** Everybody in view freezes for two seconds, and so does who comes a moment later. */
export default fire(fire_yuandi, {
  id: 1,
  fireCount: 1,
  node_bullet: circle('shuanghuan', 720),
  intervals: [0, 500],
  lifeTime: 450,
  isFollow: false,
  sectionFire: section(patch('bingfeng', 720, 1100, { isCheckDamage: false })),
});
