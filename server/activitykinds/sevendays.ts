// How far roles are in events that have tasks for each day.
import { OPEN, READY, TAKEN } from '#data/goalstate';
import type { MissionProgress, SevenRecord } from '#net/link/protocol';
import type { Activity } from '#server/activitykinds/calendar';
import { missionProgress } from '#server/activitykinds/missions';
import { type Goods, perRole, type Role } from '#server/base/role';
import { price } from '#server/base/rules';

type Row = Activity['cases'][number];

interface Taken {
  tasks: number[];
  boxes: number[];
  /** How far the tasks had come when the event was over. */
  reached?: Record<number, MissionProgress>;
}

/** Tasks and boxes that a role has taken, by activity. */
const known = perRole((): Record<number, Taken> => ({}));

export function takenIn(role: Role, { control: { activity } }: Activity): Taken {
  const taken = known(role);
  taken[activity] ??= { tasks: [], boxes: [] };
  return taken[activity];
}

export function progressOf(role: Role, event: Activity, task: Row): MissionProgress {
  const { tasks, reached } = takenIn(role, event);
  const isTaken = tasks.includes(task.ID);
  // Rows without a condition are for sale.
  if (!task.condType) return { v: 0, s: isTaken ? TAKEN : OPEN };
  return reached
    ? { v: reached[task.ID].v, s: isTaken ? TAKEN : reached[task.ID].s }
    : missionProgress(role, task, isTaken);
}

export function recordOf(role: Role, event: Activity): SevenRecord {
  const { tasks, boxes } = takenIn(role, event);
  const list = Object.values(event.cases);
  const toDo = list.filter(({ condType }) => condType > 0);
  return {
    data: Object.fromEntries(list.map((task) => [task.ID, progressOf(role, event, task)])),
    percent: Math.floor((100 * toDo.filter(({ ID }) => tasks.includes(ID)).length) / toDo.length),
    award: Object.fromEntries(boxes.map((box) => [box, 1])),
  };
}

export function payTask(role: Role, event: Activity, task: Row): Goods[] {
  takenIn(role, event).tasks.push(task.ID);
  return price(task, 'awardObjID#', 'awardObjNum#');
}

export function payBox(role: Role, event: Activity, box: Row): Goods[] {
  takenIn(role, event).boxes.push(box.ID);
  return price(box, 'rewardID#', 'rewardNum#');
}

/** Ends an event. Returns all rewards that weren't taken; tasks come first, because they open boxes. */
export function payLeft(role: Role, event: Activity): Goods[] {
  const ready = Object.values(event.cases).filter((task) => progressOf(role, event, task).s === READY);
  const goods = ready.flatMap((task) => payTask(role, event, task));
  const { percent, award } = recordOf(role, event);
  const boxes = Object.values(event.extras!).filter((box) => box.progress <= percent && !award[box.ID]);
  goods.push(...boxes.flatMap((box) => payBox(role, event, box)));
  delete known(role)[event.control.activity];
  return goods;
}
