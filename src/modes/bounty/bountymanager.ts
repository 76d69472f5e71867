import { ask } from '#data/ask';
import { owned } from '#data/records/owned';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { type Conditions, weakestTeam } from '#modes/errands/conditions';
import { atHome } from '#modes/errands/people';
import type { BountyRecord } from '#net/link/protocol';
import type { Goods } from '#ui/goods/goods';

/** A task to which the player can send people. */
export interface Bounty extends Pick<BountyRecord, 'id' | 'taskQuality' | 'postPet'> {
  row: Row<'activetask'>;
  conditions: Conditions;
  reward: Goods;
  /** How long it takes, and when it is done (0 while nobody has gone for it). */
  seconds: number;
  endsAt: number;
}

/** The states of a task, in the order of the list. */
const STATES = ['done', 'idle', 'out'] as const;

const db = clientdb.instance;

export function stateOf({ endsAt }: Bounty): (typeof STATES)[number] {
  if (!endsAt) return 'idle';
  return endsAt <= ask.serverTime() ? 'done' : 'out';
}

function bountyOf({ id, taskID, taskQuality, postTime, postPet }: BountyRecord): Bounty | undefined {
  const row = db.getData('activetask')?.[taskID];
  const quality = taskQuality as 1;
  const conditions = row && db.getData('activetaskcondition')?.[row[`qualityCondition${quality}`]];
  if (!conditions) return undefined;
  const seconds = 60 * Number(db.getCtrlCfgValueByName('daily_task_Time').split(';')[quality - 1]);
  return {
    ...{ id, taskQuality, postPet, row, conditions, seconds },
    reward: { id: row[`qualityReward${quality}`], count: row[`qualityNum${quality}`] },
    endsAt: postTime > 0 ? ask.serverTime() + seconds - postTime : 0,
  };
}

/** The bounties of the day, and who is out for them. */
export class bountymanager {
  static readonly instance = new bountymanager();

  readonly #tasks = new owned<Bounty, BountyRecord>(bountyOf);
  #hasAward = false;

  setBountyDB(records: Record<string, BountyRecord>): void {
    this.#tasks.set(records);
  }
  /** A record without an id means that the task is gone. */
  updateBountyDB(changes: Record<string, Partial<BountyRecord>>): void {
    const [kept, gone] = [true, false].map((isKept) =>
      Object.entries(changes).filter(([, one]) => !!one?.id === isKept),
    );
    this.#tasks.remove(gone.map(([id]) => id));
    this.#tasks.update(Object.fromEntries(kept) as Record<string, BountyRecord>);
  }
  /** Sorted by state (done, idle, out), then by quality, the best first. */
  getBountyDB(): Bounty[] {
    return STATES.flatMap((state) =>
      this.#tasks.all.filter((task) => stateOf(task) === state).sort((a, b) => b.taskQuality - a.taskQuality),
    );
  }
  get(id: number): Bounty | undefined {
    return this.#tasks.get(id);
  }
  has(state: (typeof STATES)[number]): boolean {
    return this.#tasks.all.some((task) => stateOf(task) === state);
  }

  get #out(): Bounty[] {
    return this.#tasks.all.filter((task) => stateOf(task) === 'out');
  }
  /** Server ids of the heroes who are still out. */
  getDispatchPet(): number[] {
    return this.#out.flatMap(({ postPet }) => postPet);
  }

  /** When the first of them comes back. */
  get nextBack(): number | undefined {
    const [first] = this.#out.map(({ endsAt }) => endsAt).sort((a, b) => a - b);
    return first;
  }

  /** `flag` is 1 when the servers say that a reward waits. */
  setBountyIsHasAward(flag: number): void {
    this.#hasAward = flag === 1;
  }
  /** Whether the heroes at home can do one of the tasks. */
  get hasTeam(): boolean {
    const people = atHome();
    return this.#tasks.all.some((task) => stateOf(task) === 'idle' && weakestTeam(task.conditions, people));
  }

  /** A reward waits, or a task for which there are people. */
  isRedPoint(): boolean {
    return this.#hasAward || this.has('done') || this.hasTeam;
  }
}
