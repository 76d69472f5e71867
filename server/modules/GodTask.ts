import { READY } from '#data/goalstate';
import type { Row } from '#data/tables/tables';
import type { GodTaskRecord } from '#net/link/protocol';
import { doneBefore, missionProgress } from '#server/activitykinds/missions';
import { perRole, type Role } from '#server/base/role';
import { demand, demandOpen, isOpen, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import type { ServerModule } from '#server/modules/module';

const PLACES = [1, 2, 3, 4] as const;
type Place = (typeof PLACES)[number];

/** Where a role is on the altar, what it had done before this level began, and what the client knows. */
interface Climb {
  ID: number;
  since: Record<number, number>;
  taken: number[];
  told: string;
}

const rowAt = (ID: number) => rowOf('godtask', { ID }, 'common_game_config');

function begin(role: Role, row: Row<'godtask'>): Climb {
  const types = PLACES.map((place) => row[`taskType${place}`]);
  return {
    ID: row.ID,
    since: Object.fromEntries(types.map((type) => [type, doneBefore(role, type)])),
    taken: [],
    told: '',
  };
}

const climb = perRole((role) => begin(role, rows('godtask')[0]));

const GATE = 'open_lv_godtask';

function taskOf(role: Role, place: Place) {
  const { ID, since, taken } = climb(role);
  const row = rowAt(ID);
  const task = { condType: row[`taskType${place}`], condParam: row[`taskValue${place}`] };
  return missionProgress(role, task, taken.includes(place), since[task.condType]);
}

function recordOf(role: Role): GodTaskRecord {
  const { godID, godLv, ...row } = rowAt(climb(role).ID);
  const places = PLACES.filter((place) => row[`taskReward${place}`]);
  const record = { godID, godLv, task: Object.fromEntries(places.map((place) => [place, taskOf(role, place)])) };
  climb(role).told = JSON.stringify(record);
  return record;
}

export default {
  load: { onSetGodTaskDB: recordOf },

  /** A level on the altar for every second one of the role. */
  outfit(role) {
    const steps = Math.floor((role.record.level - setting('open_lv_godtask')) / 2);
    const list = rows('godtask');
    Object.assign(climb(role), begin(role, list[Math.min(Math.max(0, steps), list.length - 1)]));
  },

  /** What was done before the altar opened doesn't count. */
  levelUp(role) {
    if (!climb(role).taken.length && !isOpen(role, GATE))
      Object.assign(climb(role), begin(role, rowAt(climb(role).ID)));
  },

  deedDone(role) {
    const { told } = climb(role);
    if (!isOpen(role, GATE)) return;
    const record = recordOf(role);
    if (climb(role).told !== told) role.push('GodTask', 'onUpdateGodTaskDB', record);
  },

  requests: {
    reward(role, godID: number, godLv: number, place: number) {
      const row = rowAt(climb(role).ID);
      demandOpen(role, GATE);
      demand(row.godID === godID && row.godLv === godLv && PLACES.includes(place as Place), 'common_game_praram');
      demand(taskOf(role, place as Place).s === READY, 'insufficient_conditions');
      const { taken } = climb(role);
      taken.push(place);
      const next = rows('godtask').find(({ ID }) => ID > row.ID);
      const isDone = PLACES.every((one) => taken.includes(one) || !row[`taskReward${one}`]);
      if (isDone && next) Object.assign(climb(role), begin(role, next));
      const goods = role.give([[row[`taskReward${place as Place}`], row[`rewardNum${place as Place}`]]]);
      role.push('GodTask', 'onUpdateGodTaskDB', recordOf(role));
      return { dropData: goods };
    },
  },
} satisfies ServerModule<'GodTask'>;
