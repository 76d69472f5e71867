import { levelmanager } from '#battle/mainline/levelmanager';
import { commondefine } from '#data/commondefine';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { NewbieTaskRecord } from '#net/link/protocol';

type Task = Row<'newbietask'>;

const ALL_DONE = 2;
/** Before the server has told of any task. */
const untold: NewbieTaskRecord = { state: ALL_DONE };
const chapterOf = (stage: number) => levelmanager.instance.getMapCfgData(stage)?.chapter ?? 0;

/** The beginner's tasks, one at a time. */
export class newbietaskmanager {
  static readonly instance = new newbietaskmanager();

  newbieTaskDB = untold;
  /** The row found last; it stays if a newer server names a task that this client doesn't know. */
  newbieTaskData: Task | null = null;

  constructor() {
    onRoleEnd(() => {
      this.newbieTaskDB = untold;
      this.newbieTaskData = null;
    });
  }

  setNewbieTaskDB(record: NewbieTaskRecord): void {
    this.newbieTaskDB = record;
  }
  updateNewbieTaskDB(record: NewbieTaskRecord): void {
    this.newbieTaskDB = record;
  }
  getNewbieTaskDB(): NewbieTaskRecord {
    return this.newbieTaskDB;
  }

  getNewbieTaskData(id: number): Task | null {
    this.newbieTaskData = clientdb.instance.getNewbieTask()?.[id] ?? this.newbieTaskData;
    return this.newbieTaskData;
  }

  /** The present task; without a number it is the first. */
  getCurrentTask(): Task | null {
    return this.getNewbieTaskData(this.newbieTaskDB.taskID || 1);
  }

  isOver(): boolean {
    return this.newbieTaskDB.state === ALL_DONE;
  }

  /** How far the present task is, as the player reads it: stages count as chapters. */
  getProgress(): { now: number; need: number; isReached: boolean } {
    const { taskValue = 0 } = this.newbieTaskDB;
    const { condType, condParam } = this.getCurrentTask() ?? { condType: 0, condParam: [0] };
    const [need] = condParam;
    const isReached = taskValue >= need;
    if (condType === commondefine.T_TEAM_ADVANCE_CNT) {
      return { now: chapterOf(taskValue), need: chapterOf(need), isReached };
    }
    return { now: Math.min(taskValue, need), need, isReached };
  }

  /** Whether its reward waits. */
  isRedPoint(): boolean {
    return !this.isOver() && !!this.getCurrentTask() && this.getProgress().isReached;
  }
}
