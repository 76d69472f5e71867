import { commondefine } from '#data/commondefine';
import { DIAMOND } from '#data/goods';
import { dayOf } from '#data/tools/calendar';
import type { MissionProgress, SevenRecord } from '#net/link/protocol';
import { type Activity, activityOf, isOver, runningFor } from '#server/activitykinds/calendar';
import { missionProgress, OPEN, READY, TAKEN } from '#server/activitykinds/missions';
import { perRole, type Role } from '#server/base/role';
import { demand, price } from '#server/base/rules';
import type { ServerModule } from '#server/modules/module';
import { vipRights } from '#server/player/vip';

const { Seven: GROUP } = commondefine.ACTIVITY_INDEXTYPE;

interface Taken {
  tasks: number[];
  boxes: number[];
  /** How far the tasks had come when the event was over. */
  reached?: Record<number, MissionProgress>;
}

/** Tasks and boxes that a role has taken, by activity, and what its client knows. */
const known = perRole(() => ({ taken: {} as Record<number, Taken>, told: '' }));

function takenIn(role: Role, { control: { activity } }: Activity) {
  const { taken } = known(role);
  taken[activity] ??= { tasks: [], boxes: [] };
  return taken[activity];
}

function progressOf(role: Role, event: Activity, task: Activity['cases'][number]): MissionProgress {
  const { tasks, reached } = takenIn(role, event);
  const isTaken = tasks.includes(task.ID);
  // What is for sale has no condition.
  if (!task.condType) return { v: 0, s: isTaken ? TAKEN : OPEN };
  return reached
    ? { v: reached[task.ID].v, s: isTaken ? TAKEN : reached[task.ID].s }
    : missionProgress(role, task, isTaken);
}

function recordOf(role: Role, event: Activity): SevenRecord {
  const { tasks, boxes } = takenIn(role, event);
  const list = Object.values(event.cases);
  const toDo = list.filter(({ condType }) => condType > 0);
  return {
    data: Object.fromEntries(list.map((task) => [task.ID, progressOf(role, event, task)])),
    percent: Math.floor((100 * toDo.filter(({ ID }) => tasks.includes(ID)).length) / toDo.length),
    award: Object.fromEntries(boxes.map((box) => [box, 1])),
  };
}

const eventsOf = (role: Role) => runningFor(role).filter(({ control }) => control.indexType === GROUP);

function recordsOf(role: Role): { sevenDB: Record<string, SevenRecord> } {
  const sevenDB = Object.fromEntries(eventsOf(role).map((event) => [event.control.activity, recordOf(role, event)]));
  known(role).told = JSON.stringify(sevenDB);
  return { sevenDB };
}

function tellNews(role: Role): void {
  const { told } = known(role);
  const records = recordsOf(role);
  if (known(role).told !== told) role.push('ActivitySeven', 'onUpdateSevenDB', records);
}

/** The day of its life, from 1. */
const dayOfRole = (role: Role) => dayOf(role.world.now()) - dayOf(role.record.registerTime) + 1;

export default {
  load: { onSetSevenDB: recordsOf },
  deedDone: tellNews,

  newDay(role) {
    for (const event of eventsOf(role)) {
      if (isOver(role, event)) takenIn(role, event).reached ??= recordOf(role, event).data;
    }
  },

  requests: {
    takeAward(role, activity: number, id: number) {
      const event = activityOf(role, activity);
      const task = event.cases[id];
      demand(task?.condType, 'common_game_praram');
      const { s } = progressOf(role, event, task);
      demand(s !== TAKEN, 'activity_seven_award_not_dup');
      demand(s === READY && task.day <= dayOfRole(role), 'activity_seven_award_not_complete');
      takenIn(role, event).tasks.push(id);
      const dropData = role.give(price(task, 'awardObjID#', 'awardObjNum#'));
      tellNews(role);
      return { dropData };
    },

    buyHalf(role, activity: number, id: number) {
      const event = activityOf(role, activity);
      const offer = event.cases[id];
      demand(offer && !offer.condType, 'activity_seven_award_buy_type');
      demand(offer.day <= dayOfRole(role), 'activity_seven_award_buy_time');
      demand(progressOf(role, event, offer).s === OPEN, 'activity_seven_award_buy_dup');
      demand(vipRights(role).lv >= offer.vipLv, 'activity_vip_buy_level');
      role.pay([[DIAMOND, offer.condParam[0]]], 'activity_seven_award_buy_diamond');
      takenIn(role, event).tasks.push(id);
      const dropData = role.give(price(offer, 'awardObjID#', 'awardObjNum#'));
      tellNews(role);
      return { dropData };
    },

    progressAward(role, activity: number, id: number) {
      const event = activityOf(role, activity);
      const box = event.extras?.[id];
      demand(box, 'common_game_praram');
      const { boxes } = takenIn(role, event);
      demand(!boxes.includes(id), 'activity_seven_award_not_dup');
      demand(recordOf(role, event).percent >= box.progress, 'activity_seven_award_not_complete');
      boxes.push(id);
      const dropData = role.give(price(box, 'rewardID#', 'rewardNum#'));
      tellNews(role);
      return { dropData };
    },
  },
} satisfies ServerModule<'ActivitySeven'>;
