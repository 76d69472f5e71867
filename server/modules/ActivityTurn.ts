import { commondefine } from '#data/commondefine';
import type { TurnRecord } from '#net/link/protocol';
import { type Activity, activityOf, runningFor } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import { cellOf } from '#server/activitykinds/wheels';
import type { Role } from '#server/base/role';
import { demand, price } from '#server/base/rules';
import type { ServerModule } from '#server/modules/module';

const WHEEL = commondefine.ACTIVITY_TP.Activity_24;

const turnsOf = (role: Role, { control }: Activity) => deeds.get(role, control.activity) as TurnRecord;

const all = (role: Role) =>
  Object.fromEntries(
    runningFor(role)
      .filter(({ control }) => control.tp === WHEEL)
      .map((wheel) => [wheel.control.activity, turnsOf(role, wheel)]),
  );

/** Sends all wheels: `role.note(wheels, 0)`. */
const wheels = { send: (role: Role) => role.push('ActivityTurn', 'onSetTurnDB', all(role)) };

function change(role: Role, id: number, changes: Partial<TurnRecord>): void {
  deeds.change(role, id, changes);
  role.push('ActivityTurn', 'onUpdateTurnDB', { [id]: changes });
}

export default {
  load: { onSetTurnDB: all },

  newDay: (role) => role.note(wheels, 0),
  levelUp: (role) => role.note(wheels, 0),

  requests: {
    query(role) {
      wheels.send(role);
      return {};
    },

    turn(role, id) {
      const wheel = activityOf(role, id, WHEEL);
      const { num, award, firstTime } = turnsOf(role, wheel);
      const caseID = cellOf(wheel.cases, award);
      demand(num > 0 && caseID, 'insufficient_conditions');
      change(role, id, { num: num - 1, award: [...award, caseID], firstTime: firstTime || role.world.now() });
      const { reward, num: count } = wheel.cases[caseID];
      return { caseID, dropData: role.give([[reward, count]]) };
    },

    reward(role, id) {
      const wheel = activityOf(role, id, WHEEL);
      const { award, lastAward } = turnsOf(role, wheel);
      demand(!cellOf(wheel.cases, award), 'activity_mission_not_completed');
      demand(!lastAward, 'activity_topup_award_dup');
      change(role, id, { lastAward: 1 });
      return { dropData: role.give(price(wheel.extras![1], 'reward#', 'num#')) };
    },
  },
} satisfies ServerModule<'ActivityTurn'>;
