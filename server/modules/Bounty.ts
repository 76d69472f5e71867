import { DIAMOND } from '#data/goods';
import type { Rows } from '#data/tables/rows';
import type { BountyRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import type { Goods, Role } from '#server/base/role';
import { anyOf, demand, demandOpen, rowOf } from '#server/base/rules';
import { rows, setting, settings } from '#server/base/tables';
import { sendOut, teamFor } from '#server/heroes/errands';
import type { ServerModule } from '#server/modules/module';

type Quality = 1 | 2 | 3 | 4 | 5 | 6;
const QUALITIES: readonly Quality[] = [1, 2, 3, 4, 5, 6];

interface Task {
  taskID: number;
  taskQuality: Quality;
  /** When heroes were sent out for it; 0: not yet. */
  since: number;
  postPet: number[];
}

const tasks = new Belongings<Task>(
  () => ({}),
  (role, changed) => role.push('Bounty', 'onUpdateBountyDB', recordsOf(role, changed)),
  (role, ids) => role.push('Bounty', 'onUpdateBountyDB', Object.fromEntries(ids.map((id) => [id, {}]))),
);

function recordsOf(role: Role, some: Record<number, Task>): Record<string, BountyRecord> {
  const now = role.world.now();
  const records = Object.entries(some).map(([id, { since, ...task }]) => {
    // Never 0, because that means that nobody was sent.
    const postTime = since && Math.max(0.1, now - since);
    return [id, { id: Number(id), ...task, postTime }];
  });
  return Object.fromEntries(records);
}

const rowFor = ({ taskID }: Task) => rowOf('activetask', { ID: taskID }, 'common_game_config');
const conditionsOf = (task: Task) => rowFor(task)[`qualityCondition${task.taskQuality}`];
const secondsOf = ({ taskQuality }: Task) => 60 * settings('daily_task_Time')[taskQuality - 1];
const prizeOf = (task: Task): Goods => {
  const row = rowFor(task);
  return [row[`qualityReward${task.taskQuality}`], row[`qualityNum${task.taskQuality}`]];
};

const levelOf = (role: Role): Rows['activetasklevel'] =>
  rows('activetasklevel').findLast(({ exp }) => exp <= (role.record.btExp ?? 0))!;

/** Draws tasks that aren't on the list yet. */
function drawTasks(role: Role, count: number): Task[] {
  const level = levelOf(role);
  const known = Object.values(tasks.of(role)).map(({ taskID }) => taskID);
  return Array.from({ length: count }, () => {
    // If the player hasn't claimed any for weeks, all may be on the list: then some repeat.
    const { ID: taskID } = anyOf(rows('activetask'), ({ ID }) => (known.includes(ID) ? 1e-6 : 1));
    known.push(taskID);
    const taskQuality = anyOf(QUALITIES, (quality) => level[`qualityChance${quality}`]);
    return { taskID, taskQuality, since: 0, postPet: [] };
  });
}

const isIdle = ({ since }: Task) => !since;
const isDone = (role: Role) => (task: Task) => !isIdle(task) && role.world.now() - task.since >= secondsOf(task);

/** The role's tasks that meet a condition, or only the one with the id `only`. Without any the request is refused. */
function those(role: Role, areSo: (task: Task) => boolean, code: string, only?: number): [id: number, task: Task][] {
  demandOpen(role, 'open_lv_bounty');
  const all = Object.entries(tasks.of(role)).map(([id, task]): [number, Task] => [Number(id), task]);
  const found = all.filter(([id, task]) => areSo(task) && id === (only ?? id));
  demand(found.length > 0, code);
  return found;
}

function claim(role: Role, done: [id: number, task: Task][]) {
  const experience = done.reduce((sum, [, { taskQuality }]) => sum + taskQuality, role.record.btExp ?? 0);
  role.set({ btExp: experience });
  for (const [id] of done) tasks.remove(role, id);
  return { dropData: role.give(done.map(([, task]) => prizeOf(task))) };
}

function send(role: Role, id: number, team: unknown): void {
  const task = tasks.get(role, id);
  const postPet = sendOut(role, conditionsOf(task), team, secondsOf(task), 'bounty_fail_not');
  tasks.change(role, id, { since: role.world.now(), postPet });
}

/** Replaces the tasks for which nobody was sent out. The others stay, with their rewards. */
function renew(role: Role): void {
  for (const [id, task] of Object.entries(tasks.of(role))) if (isIdle(task)) tasks.remove(role, Number(id));
  for (const task of drawTasks(role, levelOf(role).taskNum)) tasks.add(role, task);
}

export default {
  load: { onQuery: (role) => recordsOf(role, tasks.of(role)) },

  waits: (role) => ({ bountyIsHasAward: Object.values(tasks.of(role)).some(isDone(role)) ? 1 : 0 }),

  newDay: renew,

  /** With the experience that a player of this level has brought home. */
  outfit(role) {
    role.set({ btExp: Math.round(role.record.level ** 2 / 6) });
    renew(role);
  },

  requests: {
    query: (role) => recordsOf(role, tasks.of(role)),

    dispatch(role, id: number, team: number[]) {
      those(role, isIdle, 'bounty_dispath_not', id);
      send(role, id, team);
      return {};
    },

    /** Sends teams out, for the best tasks first, as long as there are heroes. */
    dispatchAll(role) {
      const idle = those(role, isIdle, 'bounty_dispath_not').sort(([, a], [, b]) => b.taskQuality - a.taskQuality);
      const sent = idle.filter(([id, task]) => {
        const team = teamFor(role, conditionsOf(task));
        if (team) send(role, id, team);
        return team;
      });
      demand(sent.length > 0, 'bounty_fail_not');
      return {};
    },

    reward: (role, id: number) => claim(role, those(role, isDone(role), 'bounty_reward_not', id)),
    rewardAll: (role) => claim(role, those(role, isDone(role), 'bounty_reward_not')),

    /** Replaces the tasks for which nobody was sent out. */
    refresh(role) {
      const idle = those(role, isIdle, 'bounty_refresh_not');
      role.pay([[DIAMOND, setting('daily_task_refresh_Cost')]]);
      for (const [i, task] of drawTasks(role, idle.length).entries()) tasks.change(role, idle[i][0], task);
      return {};
    },
  },
} satisfies ServerModule<'Bounty'>;
