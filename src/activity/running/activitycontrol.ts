import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { eventmanager } from '#data/events/eventmanager';
import { ownedrecord } from '#data/records/ownedrecord';
import { commontool } from '#data/tools/commontool';
import type { ActivityControlRecord, ActivityRows } from '#net/link/protocol';
import { systemmanager } from '#ui/systems/systemmanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** Another round of an activity has begun. */
    [round: `activity.${number}`]: [{ activity: number }];
  }
}

const { ACTIVITY_TP } = commondefine;
/** Seconds after which the hub asks for the configuration again. */
const FRESH = 7.2;

/** The player's level is high enough for it. */
const isReached = ({ needLevel = 0 }: ActivityControlRecord) => needLevel <= systemmanager.instance.playerLevel;

/** Which activities run, and their rows: all of it comes from the servers. */
export class activitycontrol {
  readonly #config = new ownedrecord(() => ({
    control: {} as Record<string, ActivityControlRecord>,
    cases: {} as Record<string, ActivityRows>,
    extras: {} as Record<string, ActivityRows>,
    /** Server time of the last answer. */
    asked: 0,
  }));

  /** Emits an event for each activity of which another round has begun. */
  setControlConfig(control: Record<string, ActivityControlRecord>): void {
    const ends = new Map(this.all.map((one) => [one.activity, one.to_end_time]));
    this.#config.update({ control });
    for (const { activity, to_end_time } of this.all) {
      const end = ends.get(activity);
      if (end && end !== to_end_time) eventmanager.getInstance().emit(`activity.${activity}`, { activity });
    }
  }
  setCaseConfig(cases: Record<string, ActivityRows>): void {
    this.#config.update({ cases });
  }
  setExtraConfig(extras: Record<string, ActivityRows>): void {
    this.#config.update({ extras });
  }

  /** Remembers when the configuration has come. */
  setQueryActivityConfigTimestamp(): void {
    this.#config.update({ asked: ask.serverTime() });
  }
  /** The configuration is older than a few seconds, or from another day. */
  needRefreshQueryActivityConfig(): boolean {
    const { asked } = this.#config.fields;
    return !commontool.instance.isToday(asked) || ask.serverTime() - asked > FRESH;
  }

  // --- activities, by their ids

  get all(): ActivityControlRecord[] {
    return Object.values(this.#config.fields.control);
  }
  getActivityConfigByID(id: number): ActivityControlRecord | null {
    return this.all.find((one) => one.activity === id) ?? null;
  }
  getAllActivityConfigByTp(tp: number): ActivityControlRecord[] {
    return this.all.filter((one) => one.tp === tp);
  }
  getActivityConfigByTp(tp: number): ActivityControlRecord | null {
    return this.getAllActivityConfigByTp(tp)[0] ?? null;
  }
  /** The current record of an activity. Screens that stay open need it, because another round may have begun. */
  renewed(record: ActivityControlRecord): ActivityControlRecord {
    return this.getActivityConfigByID(record.activity) ?? record;
  }
  getActivityActID(tp: number): number | null {
    return this.getActivityConfigByTp(tp)?.activity ?? null;
  }

  /** The rows of an activity; those of the first activity of a kind; extra rows, which several can share. */
  getActivityCaseConfig(id: number): ActivityRows {
    return this.#config.fields.cases[id] ?? {};
  }
  getActivityCaseConfigByTp(tp: number): ActivityRows {
    return this.getActivityCaseConfig(this.getActivityActID(tp) ?? 0);
  }
  getActivityExtraConfig(extraID: number): ActivityRows {
    return this.#config.fields.extras[extraID] ?? {};
  }

  /** An activity without `needLevel` is never open. */
  isActivityOpen(tp: number): boolean {
    return this.getAllActivityConfigByTp(tp).some(
      ({ needLevel }) => needLevel !== undefined && needLevel <= systemmanager.instance.playerLevel,
    );
  }
  isDrawItemOpen(): boolean {
    return this.isActivityOpen(ACTIVITY_TP.DrawItem);
  }
  /** The group of the first activity that invites players to join one. */
  getGroupId(): string {
    return this.getActivityCaseConfigByTp(ACTIVITY_TP.JoinGroup)[1]?.groupId ?? '';
  }

  // --- where they show

  /** Activities of a group that the player's VIP level and role level let him see. */
  getActivityConfigByIndexType(group: number): ActivityControlRecord[] {
    return this.all.filter((one) => one.indexType === group && (one.VIPlevel ?? 0) <= ask.vipLevel() && isReached(one));
  }

  /** Activities with a banner in the market, each of which has a button on the idle map. */
  getShowMarketList(): ActivityControlRecord[] {
    return this.all
      .filter((one) => (one.indexType2 ?? 0) > 0 && isReached(one))
      .sort((a, b) => a.indexType2! - b.indexType2!);
  }

  /** Activities with a button in this row of the idle map; the hundreds of `indexType` name the row. */
  protected buttons(row: number): ActivityControlRecord[] {
    const inRow = this.all.filter((one) => Math.floor(one.indexType / 100) === row && isReached(one));
    const order = row === 2 ? 'bianhao' : 'indexType';
    return inRow.sort((a, b) => a[order] - b[order] || a.bianhao - b.bianhao);
  }
}
