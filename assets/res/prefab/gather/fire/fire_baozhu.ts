import type { feixingprop } from '#battle/fire/feixingprop';
import { fire_feixing } from '#battle/fire/fire_feixing';
import { burst } from '#battle/fire/stages';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire, section } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** It flies over everybody, bursts, and throws another one as often as it may. */
const cracker = (size: number, more: number): Partial<feixingprop> => ({
  node_bullet: circle('baozhu', 0),
  span: 420,
  maxDis: 190,
  lifeTime: 500,
  sectionFire: section(
    burst('baozhuburst', size, {
      sectionFire:
        more > 0
          ? section(fire(fire_feixing, { ...cracker(size, more - 1), fireCount: 1 }), { dmgFactor: 6000 })
          : undefined,
    }),
  ),
});

/** Firecrackers that burst where they fall and throw smaller ones. */
export default fire(fire_feixing, ...family(fights[27], ({ size, isLast }) => cracker(size, isLast ? 2 : 1)));
