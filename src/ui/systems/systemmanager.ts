import { ask } from '#data/ask';
import { CITY_MSG } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import { gameTime } from '#engine/time/scheduler';
import { AssetType, resmanager } from '#startup/resmanager';
import type { sysdata } from '#ui/systems/sysdata';
import {
  doorsOf,
  type Outlook,
  SYS_BTNSHOW_TYPE,
  SYS_VIEW_TYPE,
  SYSTEMS,
  type SystemRow,
  TABS,
} from '#ui/systems/systems';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The red points of a system may have changed; null: those of all systems. */
    redPoint: [{ sysID: number | null }];
  }
}

/** Tells which page of a system is meant; each feature reads what it needs. */
interface RedPointParams {
  index?: number;
  activity?: unknown;
  extra?: unknown;
  page?: number;
}
type RedPoint = (params: RedPointParams) => boolean;
type OpenRule = (byLevel: boolean) => boolean;

const ALL = 99999;
const RED_POINT_DELAY = 3;

const rows = new Map<number, SystemRow>(Object.values<SystemRow>(SYSTEMS).map((row) => [row.id, row]));
const ids = [...rows.keys()].sort((a, b) => a - b);
/** Pages use the row of their system: 7203 that of 7200. */
const rowOf = (sysID: number) => rows.get(Math.floor(sysID / 10) * 10);

/** The systems, which are screens with an id: their data, whether they are open, and their red points. */
export class systemmanager {
  static readonly MainViewRightBottom = doorsOf('idle');
  static readonly EveryDayViews = doorsOf('day');
  static readonly RiskViews = doorsOf('trials');
  static readonly BtmBtnInfo = doorsOf('bar');
  /** Screens where the player draws companions and treasures. */
  static readonly MARKET_ENTRANCE = doorsOf('market');
  static readonly TRAIN_ENTRANCE = doorsOf('training');

  static readonly instance = new systemmanager();

  readonly #redPoints = new Map<number, RedPoint[]>();
  readonly #openRules = new Map<number, OpenRule>();
  /** Systems whose `redPoint` event will be sent soon. */
  readonly #announced = new Set<number>();

  // --- called by features in their `register.ts`

  /** Adds a reason for a system's red point. `decide` is called only while the system is open. */
  addRedPoint(sysID: number, decide: RedPoint): void {
    this.#redPoints.set(sysID, [...(this.#redPoints.get(sysID) ?? []), decide]);
  }

  /** Sets when a system is open whose row is `ruled`; without a rule it is closed. */
  setOpenRule(sysID: number, rule: OpenRule): void {
    this.#openRules.set(sysID, rule);
  }

  // --- the registry

  /** Null if there is no such system. */
  getSysByID(sysID: number): sysdata | null {
    const row = rowOf(sysID);
    if (!row) return null;
    const unlock = typeof row.level === 'number' ? this.getSystemOpen(row.level) : null;
    return {
      sysID,
      name: text(row.name ?? ''),
      level: levelOf(row),
      rootPrefab: row.prefab,
      viewType: row.tip ? SYS_VIEW_TYPE.TIP : SYS_VIEW_TYPE.VIEW,
      btnShowType: unlock?.type ?? SYS_BTNSHOW_TYPE.HIDE,
      mainIcon: row.icon,
      tab: TABS[row.id],
      bgMusic: row.music ? `audio/scene/${row.music}` : null,
      scroll_x: row.scroll ?? 1.8,
      itemdes: row.itemdes ?? 0,
      isShowTop: !row.hides,
      isShowBtm: row.hides !== 'bars',
      isShowViewFrame: !row.frameless,
    };
  }

  /** The picture of a mode on its door. */
  getOutlook(sysID: number): Outlook | undefined {
    return rows.get(sysID)?.window;
  }

  /** Titles of a system's pages, by id or position. */
  getSystemFuncsNames(sysID: number): Record<string, string> | undefined {
    if (!rows.has(sysID)) return undefined;
    return Object.fromEntries(Object.entries(TABS[sysID] ?? {}).map(([key, tab]) => [key, text(tab.sys)]));
  }

  /** Position of a page among the system's pages; 0 if there is no such page. */
  getPageIndex(sysID: number, tabKey: number): number {
    const keys = Object.keys(this.getSysByID(sysID)?.tab ?? {});
    return Math.max(0, keys.indexOf(String(tabKey)));
  }

  // --- what is open

  get playerLevel(): number {
    return ask.roleVo()?.level || 1;
  }

  /** Whether this client has the system's screen, if it needs one. */
  isThere(sysID: number): boolean {
    const row = rowOf(sysID);
    return !!row && (!row.prefab || !!resmanager.instance.getBundle(AssetType.Prefab, row.prefab));
  }

  /** Whether the player has a system's level. Its attributes count from then on, even if it has no screen here. */
  isReached(sysID: number): boolean {
    const level = levelOf(rowOf(sysID));
    return level !== undefined && level <= this.playerLevel;
  }

  isOpenSys(sysID: number): boolean {
    const row = rowOf(sysID);
    if (!row || !this.isThere(sysID)) return false;
    const byLevel = this.isReached(sysID);
    return row.ruled ? (this.#openRules.get(row.id)?.(byLevel) ?? false) : byLevel;
  }

  /** Tells why a system is closed; empty if it is open. `byLevel`: id of the text that names the level. */
  lockOf(sysID: number, byLevel = 401036): string {
    if (this.isOpenSys(sysID)) return '';
    const level = levelOf(rowOf(sysID)) ?? 0;
    return level > this.playerLevel && this.isThere(sysID) ? text(byLevel, level) : text(107008);
  }

  /** The systems that open at exactly this level. */
  getOpenSysIDByLevel(level: number): number[] {
    return ids.filter((id) => level > 0 && levelOf(rowOf(id)) === level);
  }

  getSystemOpen(rowID: number) {
    return clientdb.instance.getData('systemopen')?.[rowID] ?? null;
  }

  getSystemOpenByLevel(rowID: number): number {
    return this.getSystemOpen(rowID)?.playerLv ?? 1;
  }

  getRiskViewsOpenLevel(): number {
    return lowestLevel(systemmanager.RiskViews);
  }

  getEveryDayViewsOpenLevel(): number {
    return lowestLevel(systemmanager.EveryDayViews);
  }

  getTrainEntrance(): number[] {
    return systemmanager.TRAIN_ENTRANCE.filter((id) => this.isOpenSys(id));
  }

  getMainViewRightBottom(): number[] {
    return systemmanager.MainViewRightBottom.filter((id) => this.isOpenSys(id));
  }

  // --- red points

  isRedPoint(sysID: number, params: RedPointParams = {}): boolean {
    if (!this.isOpenSys(sysID)) return false;
    const hall = rows.get(sysID)?.hall;
    return (
      (this.#redPoints.get(sysID)?.some((decide) => decide(params)) ?? false) ||
      (hall !== undefined && doorsOf(hall).some((member) => this.isRedPoint(member)))
    );
  }

  /** Updates the red points of a system, or of all, after a few seconds, once for all changes until then; or `now`. */
  dispathRedPoint(sysID = 0, now = false): void {
    const id = sysID || ALL;
    const announce = () => {
      this.#announced.delete(id);
      eventmanager.getInstance().emit(CITY_MSG.RED_POINT, { sysID: id === ALL ? null : id });
    };
    if (now) announce();
    else if (!this.#announced.has(id)) {
      this.#announced.add(id);
      gameTime.after(RED_POINT_DELAY, announce);
    }
  }
}

/** Undefined if the level is missing in the data: the system then stays closed. */
function levelOf(row: SystemRow | undefined): number | undefined {
  if (!row?.level) return row && 1;
  if (typeof row.level === 'number') return systemmanager.instance.getSystemOpen(row.level)?.playerLv;
  return setting(row.level) || undefined;
}

function lowestLevel(list: readonly number[]): number {
  return Math.min(9999999, ...list.map((id) => levelOf(rowOf(id)) ?? 9999999));
}
