import type { Row } from '#data/tables/tables';
import type { NewbieTaskRecord } from '#net/link/protocol';
import { missionValue, OPEN, READY, TAKEN } from '#server/activitykinds/missions';
import { perRole, type Role } from '#server/base/role';
import { demand, price, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import type { ServerModule } from '#server/modules/module';

/** The present task, whether it was the last one, and the progress that the client knows. */
const chain = perRole(() => ({ taskID: 1, isOver: false, told: -1 }));

const taskOf = (role: Role): Row<'newbietask'> => rowOf('newbietask', { ID: chain(role).taskID }, 'common_game_config');

/** What was done before a task came counts too: nobody has to do a first step twice. */
function recordOf(role: Role): NewbieTaskRecord {
  const { ID, condType, condParam } = taskOf(role);
  const taskValue = missionValue(role, condType);
  chain(role).told = taskValue;
  const state = taskValue >= condParam[0] ? READY : OPEN;
  return { taskID: ID, taskValue, state: chain(role).isOver ? TAKEN : state };
}

const tell = (role: Role) => role.push('NewbieTask', 'onUpdateNewbieTaskDB', recordOf(role));

export default {
  load: { onSetNewbieTaskDB: recordOf },

  deedDone(role) {
    const { told, isOver } = chain(role);
    if (!isOver && missionValue(role, taskOf(role).condType) !== told) tell(role);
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
