import { ask } from '#data/ask';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { onRoleEnd } from '#data/records/roleend';
import { HOUR, MINUTE } from '#data/tools/calendar';
import { twoDigits } from '#data/tools/format';
import { wallTime } from '#engine/time/scheduler';
import { playerdata } from '#main/player/playerdata';

/** What the idle chest shows. */
export enum HOOK_STATE {
  EMPTY = 1,
  FILLING = 2,
  FULL = 3,
}

/** The idle clock: seconds since the last collection, up to what the VIP level allows. */
export class handupmanager {
  static readonly instance = new handupmanager();

  #quick = 0;
  #free = 0;
  /** Server time; absent before the first record. */
  #start: number | undefined;

  constructor() {
    wallTime.every(1, () => {
      if (this.#start !== undefined) eventmanager.getInstance().emit(UI_EVT.ONHOOK_UPDATE_TIME);
    });
    onRoleEnd(() => {
      this.#quick = 0;
      this.#free = 0;
      this.#start = undefined;
    });
  }

  setOnHookTime(start: number): void {
    this.#start = start;
    eventmanager.getInstance().emit(UI_EVT.ONHOOK_UPDATE_TIME);
  }

  getOnHookTime(): number {
    if (this.#start === undefined) return 0;
    return Math.min(Math.max(0, ask.serverTime() - this.#start), this.#most);
  }

  /** `HH:MM:SS` */
  getOnHookTimeDate(): string {
    const time = this.getOnHookTime();
    return [time / HOUR, (time % HOUR) / MINUTE, time % MINUTE].map((part) => twoDigits(Math.floor(part))).join(':');
  }

  getOnHookState(): HOOK_STATE {
    const time = this.getOnHookTime();
    if (time < MINUTE) return HOOK_STATE.EMPTY;
    return time < this.#most ? HOOK_STATE.FILLING : HOOK_STATE.FULL;
  }

  isRedPoint(): boolean {
    return this.getOnHookTime() > 30 * MINUTE;
  }

  /** Quick journeys made today, those that were free, and how many a day has. */
  getSpeedRewardTimes(): number {
    return this.#quick;
  }
  setSpeedRewardTimes(count: number): void {
    this.#quick = count;
  }
  getFreeTimes(): number {
    return this.#free;
  }
  setFreeTimes(count: number): void {
    this.#free = count;
  }
  getSpeedRewardMaxTimes(): number {
    return playerdata.instance.getVipDB().getBase?.().mapdataBuyTimes ?? 0;
  }

  get #most(): number {
    return HOUR * (playerdata.instance.getVipDB().getBase?.().mapdataOutTime ?? 0);
  }
}
