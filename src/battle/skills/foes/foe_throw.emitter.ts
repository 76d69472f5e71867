import type { Throw } from '#assets/res/config/balance/blows';
import { strikesOf } from '#assets/res/config/balance/strikes';
import { circle } from '#battle/emitters/bulletnode';
import { FLY_CREATE_MODEL, type feixingprop, homing } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';
import { after } from '#battle/emitters/stages';

/** px: only the middle of these bullets strikes. */
const SIZE = 4;
/** Milliseconds between two volleys. */
const PAUSE = 700;

const volley = ({ speed, turn, lasts }: Throw, angles: readonly number[]): Partial<feixingprop> => ({
  ...{ node_bullet: circle(turn ? 'foeseeker' : 'foeball', SIZE), createModel: FLY_CREATE_MODEL.角色朝向分布发射 },
  ...{ count: angles.length, angles, span: speed, lifeTime: lasts },
  autofindtarget: turn ? homing({ lockAngleSpeed: turn, lockAngleSpeedAdd: 0 }) : undefined,
});

/** Foes that throw. */
export default fire(
  fire_feixing,
  ...strikesOf('throw').map(({ ID, blow, first, every, within }) => ({
    ...volley(blow, blow.angles),
    ...{ id: ID, firstTiggerTime: first, triggerTime: every, isCheckTriggerDis: within > 0, triggerDis: within },
    sectionFire: blow.again.length
      ? after(PAUSE, fire(fire_feixing, { ...volley(blow, blow.again), fireCount: 1 }))
      : undefined,
  })),
);
