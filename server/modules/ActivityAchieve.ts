import { READY } from '#data/goalstate';
import type { AchieveRecord } from '#net/link/protocol';
import { awardOf, missionProgress } from '#server/activitykinds/missions';
import { perRole, type Role } from '#server/base/role';
import { demand, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import type { ServerModule } from '#server/modules/module';

const known = perRole(() => ({ completed: [] as number[], told: '' }));

/** The step of each series that the role works at. */
function stepsOf(role: Role) {
  const { completed } = known(role);
  return rows('activityachieve').filter(
    ({ ID, lastID, needLevel }) =>
      needLevel <= role.record.level && !completed.includes(ID) && (!lastID || completed.includes(lastID)),
  );
}

function recordOf(role: Role): AchieveRecord {
  const { completed } = known(role);
  const data = Object.fromEntries(stepsOf(role).map((row) => [row.ID, missionProgress(role, row, false)]));
  known(role).told = JSON.stringify(data);
  return { data, completed };
}

function tellNews(role: Role): void {
  const { told } = known(role);
  const record = recordOf(role);
  if (known(role).told !== told) role.push('ActivityAchieve', 'onUpdateAchieveDB', record);
}

export default {
  load: { onSetAchieveDB: recordOf },
  deedDone: tellNews,

  requests: {
    takeAward(role, id: number) {
      const step = rowOf('activityachieve', { ID: id }, 'common_game_praram');
      const isReached = stepsOf(role).includes(step) && missionProgress(role, step, false).s === READY;
      demand(isReached, 'activity_achieve_not_completed');
      known(role).completed.push(id);
      const dropData = role.give(awardOf(step));
      tellNews(role);
      return { dropData };
    },
  },
} satisfies ServerModule<'ActivityAchieve'>;
