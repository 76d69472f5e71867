import { baozhu } from '#assets/res/config/balance/skills/fire';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import type { feixingprop } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire, section } from '#battle/emitters/fireprefab';
import { burst } from '#battle/emitters/stages';

/** A firecracker flies over everybody and bursts; then the next one follows, `more` times. */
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
export default fire(fire_feixing, ...family(baozhu, ({ size, isLast }) => cracker(size, isLast ? 2 : 1)));
