import { STEP } from '#assets/res/config/balance/trialroad';
import { levelmanager } from '#battle/mainline/levelmanager';
import { owned } from '#data/records/owned';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import type { TrialChapter, TrialRoadRecord, TrialStage } from '#net/link/protocol';
import { vipmanager } from '#shop/vip/vipmanager';
import { BOX, boxState } from '#ui/boxes/progressbox';
import type { Goods } from '#ui/goods/goods';
import { countOf } from '#ui/icons/recordof';

export type Chapter = Row<'conditionmap'>;
export type Stage = Row<'conditionmapdata'>;

/** A box of a chapter: the stars that open it, and what it holds. */
interface StarBox {
  readonly goal: number;
  readonly state: BOX;
  readonly goods: readonly Goods[];
}

const BOXES = [1, 2, 3] as const;
const db = clientdb.instance;
const keyOf = (chapter: number, stage: number) => 1000 * chapter + stage;
const FIRST = keyOf(1, 1);

/** The trial road: chapters of stages, each with three stars to earn. */
export class trialroadmanager {
  static readonly instance = new trialroadmanager();

  readonly #chapters = new owned<TrialChapter>((entry) => entry);
  readonly #stages = new owned<TrialStage>((entry) => entry);
  readonly #counts = new ownedrecord(() => ({ sweeps: 0, star: 0, latest: keyOf(1, 0) }));
  #challenge = { mapNum: 1, sceneNum: 1, isFirstChallenge: false };

  // --- what the servers tell

  setSvrData({ sweeps, star, chapterListDB = [], progressListDB = [] }: Partial<TrialRoadRecord>): void {
    this.#chapters.set(byChapter(chapterListDB));
    this.#stages.set(byStage(progressListDB));
    this.#counts.set({ sweeps, star, ...latestOf(progressListDB) });
  }
  updateEliteListData({ chapterListDB }: Pick<TrialRoadRecord, 'chapterListDB'>): void {
    this.#chapters.update(byChapter(chapterListDB));
  }
  updateMapListData({ progressListDB }: Pick<TrialRoadRecord, 'progressListDB'>): void {
    this.#stages.update(byStage(progressListDB));
    const latest = Math.max(0, ...progressListDB.map(stageOf));
    if (latest >= this.getNewLevel()) this.#counts.update({ latest });
  }
  updateCounts(counts: Partial<Pick<TrialRoadRecord, 'sweeps' | 'star'>>): void {
    this.#counts.update(counts);
  }

  // --- the road

  /** A chapter's stages, the first one first. */
  getGroupData(chapter: number): Stage[] {
    return db.rows('conditionmapdata').filter(({ mapNum }) => mapNum === chapter);
  }
  getStarCount(): number {
    return this.#counts.fields.star;
  }
  starsIn(chapter: number): number {
    return this.#chapters.get(chapter)?.star ?? 0;
  }
  /** Most stars of a stage. */
  starsAt({ ID }: Stage): number {
    return this.#stages.get(ID)?.star ?? 0;
  }
  /** The newest stage that was won; the first one before that. */
  getGroupID(): number {
    return Math.floor(this.#counts.fields.latest / 1000);
  }
  getMapID(): number {
    return Math.max(1, this.#counts.fields.latest % 1000);
  }
  /** The newest stage that can be won. */
  getNewLevel(): number {
    const { latest } = this.#counts.fields;
    // Servers may tell of it before it is won.
    if (latest === FIRST && !this.#stages.get(FIRST)?.first_time) return FIRST;
    return db.getData('conditionmapdata')?.[latest + 1] ? latest + 1 : keyOf(this.getGroupID() + 1, 1);
  }

  /** All its stages are won: it can be swept. */
  isPassed(chapter: number): boolean {
    return this.getGroupData(chapter).every((stage) => this.starsAt(stage) > 0);
  }
  isOpen({ ID, lockMapdataId, lockStarNum }: Chapter): boolean {
    if (STEP * levelmanager.instance.getCurMapId() < lockMapdataId) return false;
    return ID === 1 || (this.isPassed(ID - 1) && this.starsIn(ID - 1) >= lockStarNum);
  }
  /** The stage of the main line that it asks for: "2-4". */
  lockOf({ lockMapdataId }: Chapter): string {
    const stage = levelmanager.instance.getMapCfgData(Math.ceil(lockMapdataId / STEP));
    return stage ? `${stage.chapter}-${stage.map}` : '';
  }
  /** The first stage of a chapter that is still to be won, or its last one. */
  openStage(chapter: number): Stage {
    const stages = this.getGroupData(chapter);
    return stages.find((stage) => !this.starsAt(stage)) ?? stages.at(-1)!;
  }

  // --- boxes and sweeps

  boxesOf(chapter: number): StarBox[] {
    const row = db.getData('conditionmap')![chapter];
    const { star = 0, reward_progress = 0 } = this.#chapters.get(chapter) ?? {};
    return BOXES.map((box) => {
      const [goal, counts] = [row[`needStarNum${box}`], row[`rewardNum${box}`]];
      const state = boxState(goal <= reward_progress, goal <= star);
      return { goal, state, goods: row[`mapstarReward${box}`].map((id, i) => ({ id, count: counts[i] })) };
    });
  }
  hasBox(chapter: number): boolean {
    return this.boxesOf(chapter).some(({ state }) => state === BOX.READY);
  }

  /** Free sweeps that are left today. */
  getSweepsTimes(): number {
    return Math.max(0, vipmanager.instance.getCountByType('conditionmapcleanuptime') - this.#counts.fields.sweeps);
  }
  /** What pays for a sweep; nothing while there are free ones. */
  get sweepPrice(): { itemId: number; need: number } | undefined {
    return this.getSweepsTimes() > 0 ? undefined : { itemId: setting('conditionmap_cleanup_item'), need: 1 };
  }
  canSweep(): boolean {
    return !this.sweepPrice || countOf(this.sweepPrice.itemId) > 0;
  }

  isRedPoint(): boolean {
    const chapters = this.#chapters.all.map(({ chapter_id }) => chapter_id);
    const canSweep = this.getSweepsTimes() > 0;
    return chapters.some((chapter) => this.hasBox(chapter) || (canSweep && this.isPassed(chapter)));
  }

  // --- the battle that runs, for the way home

  setChallengeID(mapNum: number, sceneNum: number, isFirstChallenge: boolean): void {
    this.#challenge = { mapNum, sceneNum, isFirstChallenge };
  }
  getChallengeID(): Readonly<{ mapNum: number; sceneNum: number; isFirstChallenge: boolean }> {
    return this.#challenge;
  }
}

const byChapter = (list: readonly TrialChapter[]) => Object.fromEntries(list.map((one) => [one.chapter_id, one]));
const stageOf = ({ chapter_id, progress_id }: TrialStage) => keyOf(chapter_id, progress_id);
const byStage = (list: readonly TrialStage[]) => Object.fromEntries(list.map((one) => [stageOf(one), one]));
/** The last one told of. */
const latestOf = (list: readonly TrialStage[]) => (list.length ? { latest: stageOf(list.at(-1)!) } : {});
