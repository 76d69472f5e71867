import { circle } from '#battle/emitters/bulletnode';
import { fire_hudun } from '#battle/emitters/fire_hudun';
import { fire } from '#battle/emitters/fireprefab';

/** Five shields that take every blow for six seconds. */
export default fire(fire_hudun, {
  id: 1,
  node_bullet: circle('mingwang', 34),
  hudunMax: 5,
  hudunOnceMax: 5,
  chargeMini: 5,
  chargeOnceCount: 5,
  lifeTime: 6000,
  angleSpeed: 160,
  isBlock: true,
  blockEftID: 3004,
});
