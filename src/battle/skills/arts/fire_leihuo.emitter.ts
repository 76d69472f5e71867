import { SECTION_FIRE_OPPO, SECTION_FIRE_POS } from '#battle/emitters/baseprop';
import { section } from '#battle/emitters/fireprefab';
import { burst } from '#battle/emitters/stages';
import { storm } from '#battle/skills/wood/storm';

/** Lightning for up to fourteen foes; fire rises from each. */
export default storm(12, {
  sectionFire: section(burst('leihuo', 90, { lifeTime: 500 }), {
    sectionFireOppo: SECTION_FIRE_OPPO.子弹命中后触发,
    sectionFirePos: SECTION_FIRE_POS.命中目标原点,
    dmgFactor: 5000,
  }),
});
