import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import type { Row, Table } from '#data/tables/tables';
import { storage } from '#engine/platform/storage';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

export type Stage = Row<'map'>;

/** `type` of team stages; their group has 100 times the number of the chapter. */
const TEAM = 2;
const groupOf = ({ type, chapter }: Stage) => (type === TEAM ? chapter * 100 : chapter);

/** Chapters whose opening was shown on this device, for any player. */
const SHOWN = 'lockChapterList';

/** The stages of the main line, and how far the player is. */
export class levelmanager {
  static readonly instance = new levelmanager();

  #table: Table<Stage> | null = null;
  readonly #groups = new Map<number, Stage[]>();
  #last = -1;
  #lastTeam = -1;
  #open: Stage | null = null;
  #openTeam: Stage | null = null;
  #newSkills: number[] = [];

  constructor() {
    onRoleEnd(() => {
      this.#last = -1;
      this.#lastTeam = -1;
      this.#open = null;
      this.#openTeam = null;
      this.#newSkills = [];
    });
  }

  /** Takes the newest cleared stages from the server's record. */
  setLevelData(last: number, lastElite: number): void {
    const isNew = last > this.#last;
    this.#last = last;
    this.#lastTeam = lastElite;
    // In id order, so that the newest one stays.
    for (const stage of clientdb.instance.rows('map')) {
      if (stage.mapIdNeed > last) continue;
      if (stage.type === TEAM) this.#openTeam = stage;
      else this.#open = stage;
    }
    if (!isNew) return;
    const inBattle = scenemanager.instance.getCurViewData()?.sysData.sysID === SYS_VIEW_ENUM.GatherView;
    this.#newSkills = inBattle ? [...(this.getMapCfgData(last)?.unlockSkill ?? [])] : [];
  }

  /** The newest cleared stages; 0 before the first one. */
  getCurMapId(): number {
    return this.#last;
  }
  getCurMapId_team(): number {
    return this.#lastTeam;
  }

  /** The newest stages that can be played. */
  getUnlockMapData(): Stage | null {
    return this.#open;
  }
  getUnlockMapData_team(): Stage | null {
    return this.#openTeam;
  }

  /** Number of the last chapter. */
  getMapMapChapter(): number {
    return Math.max(0, ...clientdb.instance.rows('map').map((stage) => stage.chapter));
  }

  /** A chapter's stages in their order, or those for teams. */
  getChapterData(chapter: number, team = false): readonly Stage[] | null {
    const table = clientdb.instance.getData('map');
    if (table !== this.#table) {
      this.#table = table;
      this.#groups.clear();
      for (const stage of Object.values(table ?? {}).sort((a, b) => a.map - b.map)) {
        const group = groupOf(stage);
        this.#groups.set(group, [...(this.#groups.get(group) ?? []), stage]);
      }
    }
    return this.#groups.get(team ? chapter * 100 : chapter) ?? null;
  }

  getMapCfgData(id: number): Stage | null {
    return clientdb.instance.getBaseVoById_not_Clone('map', id);
  }

  /** The stage whose yield the hero earns while idle. */
  getIncomeStage(): Stage | null {
    return this.getMapCfgData(Math.max(1, this.#last));
  }

  /** Skills that the battle just won has unlocked; returned only once. */
  getNewMapUnlockSkill(): number[] {
    const skills = this.#newSkills;
    this.#newSkills = [];
    return skills;
  }

  setIsUnlockNewChapter(chapter: number): void {
    storage.set(SHOWN, JSON.stringify({ ...shownChapters(), [chapter]: 1 }));
  }

  /** Whether a new chapter has opened whose notice wasn't shown yet. */
  getIsUnlockNewChapter(): boolean {
    const stage = this.#open;
    return stage?.map === 1 && stage.chapter > 1 && !shownChapters()[stage.chapter];
  }
}

function shownChapters(): Record<string, number> {
  try {
    return JSON.parse(storage.get(SHOWN) || '{}') ?? {};
  } catch {
    return {};
  }
}
