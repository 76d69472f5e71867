import { OPEN, READY, TAKEN } from '#data/goalstate';
import type { Row } from '#data/tables/tables';
import type { NewbieTaskRecord } from '#net/link/protocol';
import { doneBefore, missionValue } from '#server/activitykinds/missions';
import { perRole, type Role } from '#server/base/role';
import { demand, price, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import type { ServerModule } from '#server/modules/module';

/** The present task, whether it was the last one, and the progress that the client knows. */
const chain = perRole(() => ({ taskID: 1, isOver: false, told: -1 }));

const taskOf = (role: Role): Row<'newbietask'> => rowOf('newbietask', { ID: chain(role).taskID }, 'common_game_config');

/** What a role had done when the day began, by type of missions. */
const dawn = perRole(doneByNow);

function doneByNow(role: Role): Record<number, number> {
  return Object.fromEntries(rows('newbietask').map(({ condType }) => [condType, doneBefore(role, condType)]));
}

/** Daily tasks count from the start of the day; others count all that was ever done, so that nothing is done twice. */
function reached(role: Role): number {
  const { condType, condParam } = taskOf(role);
  return missionValue(role, condType, condParam[1] ? dawn(role)[condType] : 0);
}

function recordOf(role: Role): NewbieTaskRecord {
  const { ID, condParam } = taskOf(role);
  const taskValue = reached(role);
  chain(role).told = taskValue;
  const state = taskValue >= condParam[0] ? READY : OPEN;
  return { taskID: ID, taskValue, state: chain(role).isOver ? TAKEN : state };
}

const tell = (role: Role) => role.push('NewbieTask', 'onUpdateNewbieTaskDB', recordOf(role));

export default {
  load: { onSetNewbieTaskDB: recordOf },

  /** A task that is finished but not claimed stays finished on the next day. */
  newDay(role) {
    const { condType } = taskOf(role);
    const kept = recordOf(role).state === READY ? { [condType]: dawn(role)[condType] } : {};
    Object.assign(dawn(role), doneByNow(role), kept);
  },

  deedDone(role) {
    const { told, isOver } = chain(role);
    if (!isOver && reached(role) !== told) tell(role);
  },

  requests: {
    takeAward(role) {
      const task = taskOf(role);
      demand(recordOf(role).state === READY, 'insufficient_conditions');
      const next = rows('newbietask').find(({ ID }) => ID > task.ID);
      Object.assign(chain(role), next ? { taskID: next.ID } : { isOver: true });
      const dropData = role.give(price(task, 'reward#', 'num#'));
      tell(role);
      return { dropData };
    },
  },
} satisfies ServerModule<'NewbieTask'>;
