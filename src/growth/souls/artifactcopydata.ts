import { ask } from '#data/ask';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { openFor, opensIn } from '#data/tools/calendar';
import { Server } from '#net/link/csdefmanager';
import type { ArtifactCopyRecord } from '#net/link/protocol';
import { systemmanager } from '#ui/systems/systemmanager';

type Stage = Row<'artifactmapdata'>;

const db = clientdb.instance;
const stagesOf = (groupId: number) => db.rows('artifactmapdata').filter((stage) => stage.groupId === groupId);

/** The expedition on which artifacts are won: its groups of stages, and how far the player is in each. */
export class artifactcopydata {
  readonly #groups = new ownedrecord(() => ({}) as Readonly<Record<string, ArtifactCopyRecord>>);

  queryCopyDB(): void {
    Server.ArtifactCopy.query();
  }
  setArtifactCopyDB(groups: Record<string, ArtifactCopyRecord>): void {
    this.#groups.set(groups);
  }
  getArtifactCopyDB(): Readonly<Record<string, ArtifactCopyRecord>> {
    return this.#groups.fields;
  }

  /** A stage of a group; without `stageId` the first one. */
  getMapData(groupId: number, stageId?: number): Stage | null {
    return stagesOf(groupId).find((stage) => (stageId ? stage.id === stageId : stage.difficulty === 1)) ?? null;
  }
  getMapDataByDiffID(groupId: number, difficulty: number): Stage | null {
    return db.find('artifactmapdata', { groupId, difficulty });
  }
  getMapCount(groupId: number): number {
    return stagesOf(groupId).length;
  }

  /** The last stage cleared, if there is one. */
  clearedStage(groupId: number): Stage | null {
    const { mapID } = this.getArtifactCopyDB()[groupId] ?? {};
    return mapID ? this.getMapData(groupId, mapID) : null;
  }
  /** The next stage to clear; null when all are cleared. */
  nextStage(groupId: number): Stage | null {
    const { mapID } = this.getArtifactCopyDB()[groupId] ?? {};
    return this.getMapData(groupId, mapID && mapID + 1);
  }

  /** The stage that is shown for a group: the next one, or the last when all are cleared. */
  stageShown(groupId: number): Stage {
    return this.nextStage(groupId) ?? stagesOf(groupId).at(-1)!;
  }

  /** Server time at which the guard of a group ends; 0 without one. */
  guardedUntil(groupId: number): number {
    const { guardID, guardTime = ask.serverTime() } = this.getArtifactCopyDB()[groupId] ?? {};
    return guardID ? guardTime + setting('artifactMap_time') : 0;
  }
  /** Heroes who guard a stage; they can't be sent elsewhere. */
  getExploredPetIDs(): number[] {
    const groups = Object.entries(this.getArtifactCopyDB());
    return groups.flatMap(([id, { guardData }]) =>
      this.guardedUntil(Number(id)) > ask.serverTime() ? (guardData ?? []) : [],
    );
  }
  getExploreCount(groupId: number): { count: number; maxCount: number } {
    const maxCount = setting('artifactMap_explore_times');
    return { count: maxCount - (this.getArtifactCopyDB()[groupId]?.guardNum ?? 0), maxCount };
  }

  /** The highest stage cleared in any group, from 1 on; 0: none yet. */
  get highest(): number {
    return Math.max(0, ...db.rows('artifactmap').map(({ id }) => this.clearedStage(id)?.difficulty ?? 0));
  }
  #isReached(groupId: number): boolean {
    const next = this.nextStage(groupId);
    return !!next && systemmanager.instance.playerLevel >= next.needLevel;
  }
  /** A stage can be fought today, or a guard has come to its end. */
  isCopyRedPoint(): boolean {
    return db.rows('artifactmap').some(({ id, weekday }) => {
      const group = this.getArtifactCopyDB()[id];
      if (!group) return false;
      if (this.#isReached(id) && openFor(weekday, ask.serverTime()) > 0) return true;
      return !!group.guardID && this.guardedUntil(id) <= ask.serverTime();
    });
  }
  /** Server time at which the next stage can be fought or the next guard ends. */
  get nextAt(): number | undefined {
    const now = ask.serverTime();
    const times = db
      .rows('artifactmap')
      .flatMap(({ id, weekday }) => [this.guardedUntil(id), this.#isReached(id) ? now + opensIn(weekday, now) : 0]);
    const ahead = times.filter((time) => time > now);
    return ahead.length ? Math.min(...ahead) : undefined;
  }
}
