import { SECTION_FIRE_OPPO, SECTION_FIRE_POS } from '#battle/emitters/baseprop';
import { box } from '#battle/emitters/bulletnode';
import { fire_link } from '#battle/emitters/fire_link';
import { fire, section } from '#battle/emitters/fireprefab';
import { burst } from '#battle/emitters/stages';

/** Lightning for up to fourteen foes; fire rises from each. */
export default fire(fire_link, {
  id: 1,
  fireCount: 1,
  node_bullet: box('leilian', 100, 10, 0.4),
  isCheckTriggerDis: true,
  triggerDis: 2000,
  interval: 300,
  linkMax: 12,
  checkDis: 400,
  linkInterval: 50,
  sectionFire: section(burst('leihuo', 90, { lifeTime: 500 }), {
    sectionFireOppo: SECTION_FIRE_OPPO.子弹命中后触发,
    sectionFirePos: SECTION_FIRE_POS.命中目标原点,
    dmgFactor: 5000,
  }),
});
