import { READY } from '#data/goalstate';
import type { Row } from '#data/tables/tables';
import type { MissionRecord } from '#net/link/protocol';
import { awardOf, doneBefore, missionProgress } from '#server/activitykinds/missions';
import { Repeat } from '#server/base/answers';
import { did } from '#server/base/happenings';
import { perRole, type Role } from '#server/base/role';
import { demand, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import type { ServerModule } from '#server/modules/module';

/** What a role had done when the day began, what it has taken since, and what its client knows. */
const today = perRole((role) => begin(role));

function begin(role: Role) {
  const since: Record<number, number> = {};
  for (const { condType } of rows('activitymission')) since[condType] = doneBefore(role, condType);
  return { since, missions: [] as number[], boxes: [] as number[], told: '' };
}

const isFor = ({ record }: Role, { levelMin, levelMax }: { levelMin: number; levelMax: number }) =>
  levelMin <= record.level && record.level <= levelMax;

const progressOf = (role: Role, mission: Row<'activitymission'>) =>
  missionProgress(role, mission, today(role).missions.includes(mission.ID), today(role).since[mission.condType]);

function recordOf(role: Role): MissionRecord {
  const { missions, boxes } = today(role);
  const list = rows('activitymission');
  const record = {
    level: role.record.level,
    score: list.reduce((sum, { ID, score }) => sum + (missions.includes(ID) ? score : 0), 0),
    box: boxes,
    data: Object.fromEntries(list.filter((row) => isFor(role, row)).map((row) => [row.ID, progressOf(role, row)])),
  };
  today(role).told = JSON.stringify(record);
  return record;
}

function tellNews(role: Role): void {
  const { told } = today(role);
  const record = recordOf(role);
  if (today(role).told !== told) role.push('ActivityMission', 'onUpdateMissionDB', record);
}

export default {
  load: { onSetMissionDB: recordOf },

  newDay(role) {
    Object.assign(today(role), begin(role));
  },
  deedDone: tellNews,

  requests: {
    /** Gives the rewards of all finished missions, whichever of them was pressed. */
    takeAward(role, id: number) {
      const finished = rows('activitymission').filter((one) => isFor(role, one) && progressOf(role, one).s === READY);
      // Its reward came with that of another mission, which was pressed right before.
      if (today(role).missions.includes(id)) throw new Repeat('activity_mission_not_completed');
      const isFinished = finished.some(({ ID }) => ID === id);
      demand(isFinished, 'activity_mission_not_completed');
      today(role).missions.push(...finished.map(({ ID }) => ID));
      const dropData = role.give(finished.flatMap(awardOf));
      const merit = finished.reduce((sum, { score }) => sum + score, 0);
      did(role, 'merit', merit);
      tellNews(role);
      return { dropData };
    },

    takeBox(role, id: number) {
      const box = rowOf('activitymissionscore', { ID: id }, 'common_game_praram');
      const { boxes } = today(role);
      // In the next range of levels, boxes that were opened before count as opened.
      const taken = rows('activitymissionscore').filter(({ ID }) => boxes.includes(ID));
      demand(isFor(role, box), 'activity_mission_box_level');
      demand(recordOf(role).score >= box.score, 'activity_mission_box_score');
      demand(!taken.some(({ index }) => index === box.index), 'activity_mission_box_dup');
      boxes.push(id);
      const dropData = role.give(awardOf(box));
      tellNews(role);
      return { dropData };
    },
  },
} satisfies ServerModule<'ActivityMission'>;
