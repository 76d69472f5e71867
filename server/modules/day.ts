import { PRIVILEGE } from '#data/commondefine';
import { dayOf } from '#data/tools/calendar';
import { did, happen } from '#server/base/happenings';
import { perRole, type Role } from '#server/base/role';
import { privilegeOf } from '#server/player/vip';
import { type Settlement, settleRankings } from '#server/rankings/settlements';

/** Rankings whose places are paid by letter; the modules fill this register. */
export const settlements: Settlement[] = [];

const last = perRole(() => ({ day: 0 }));

/** Updates what changes with time. A day is counted only once, even if the clock was set back. */
export function wake(role: Role): void {
  settleRankings(role.world, settlements);
  role.recover(privilegeOf(role, PRIVILEGE.CRUISE));
  const day = dayOf(role.world.now());
  if (day <= last(role).day) return;
  last(role).day = day;
  happen('newDay', role);
  did(role, 'day of play');
}
