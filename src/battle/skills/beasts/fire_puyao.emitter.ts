import { circle } from '#battle/emitters/bulletnode';
import { fire_chongzhuang } from '#battle/emitters/fire_chongzhuang';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';
import { after } from '#battle/emitters/stages';

const [WAY, SPEED] = [260, 900];
const body = fire(fire_yuandi, {
  ...{ node_bullet: circle('puyao', 60), lifeTime: (1000 * WAY) / SPEED, repel: 60, fireCount: 1 },
});

/** The beast leaps at a foe, and through all others on its way. */
export default fire(fire_chongzhuang, {
  ...{ id: 1, triggerTime: 2600, triggerDis: 280, ramDis: WAY, ramSpeed: SPEED, sectionFire: after(0, body) },
});
