/*
 * Turns each 'throw' strike from the balance tables into one section of a single fire prefab. A
 * strike's timing and trigger range are set beside the flight values that `volley` draws from its
 * blow. When the blow also lists angles in `again`, a second volley is chained to go off once,
 * PAUSE after the first.
 */
import { FLY_CREATE_MODEL, type feixingprop, homing } from '#battle/fire/feixingprop';
import { fire_feixing } from '#battle/fire/fire_feixing';
import { after } from '#battle/fire/stages';
import { circle } from '#battle/skill/bulletnode';
import { fire } from '#battle/skill/fireprefab';
import type { Throw } from '../../../config/balance/blows';
import { strikesOf } from '../../../config/balance/strikes';

/** Only their hearts strike. */
const SIZE = 4;
/** Between two volleys. */
const PAUSE = 700;

/**
 * The count is taken from the angles, so the two can't disagree: three angles give three bullets.
 * A nonzero `turn` picks the 'foeseeker' picture and homing together; with 0 the bullet is a
 * 'foeball' and has no target search.
 */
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
