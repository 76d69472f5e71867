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
    /** Red points of a system, or of all, may have changed. */
    redPoint: [{ sysID: number | null }];
  }
}

/** What a caller may say about the page that it means. */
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
/** Pages share the row of their ten. */
const rowOf = (sysID: number) => rows.get(Math.floor(sysID / 10) * 10);

/** What screens there are, which of them are open, and where something waits for the player. */
export class systemmanager {
  static readonly MainViewRightBottom = doorsOf('idle');
  static readonly EveryDayViews = doorsOf('day');
  static readonly RiskViews = doorsOf('trials');
  static readonly BtmBtnInfo = doorsOf('bar');
  /** Halls where companions and treasures are found; their doors are in the market. */
  static readonly MARKET_ENTRANCE = doorsOf('market');
  static readonly TRAIN_ENTRANCE = doorsOf('training');

  static readonly instance = new systemmanager();

  readonly #redPoints = new Map<number, RedPoint[]>();
  readonly #openRules = new Map<number, OpenRule>();
  /** Systems whose notice is on its way. */
  readonly #announced = new Set<number>();

  // --- what features tell, in their `register.ts`

  /** One more reason for a system's red point. It is asked only while the system is open. */
  addRedPoint(sysID: number, decide: RedPoint): void {
    this.#redPoints.set(sysID, [...(this.#redPoints.get(sysID) ?? []), decide]);
  }

  /** For systems whose row is `ruled`: closed until their feature is there and says otherwise. */
  setOpenRule(sysID: number, rule: OpenRule): void {
    this.#openRules.set(sysID, rule);
  }

  // --- the registry

  /** Null for an id that no row serves. */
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

  /** What is seen of a way to play behind its door. */
  getOutlook(sysID: number): Outlook | undefined {
    return rows.get(sysID)?.window;
  }

  /** Titles of a system's pages by their id or position. */
  getSystemFuncsNames(sysID: number): Record<string, string> | undefined {
    if (!rows.has(sysID)) return undefined;
    return Object.fromEntries(Object.entries(TABS[sysID] ?? {}).map(([key, tab]) => [key, text(tab.sys)]));
  }

  /** Place of a page among the system's pages, 0 when it has no such page. */
  getPageIndex(sysID: number, tabKey: number): number {
    const keys = Object.keys(this.getSysByID(sysID)?.tab ?? {});
    return Math.max(0, keys.indexOf(String(tabKey)));
  }

  // --- what is open

  get playerLevel(): number {
    return ask.roleVo()?.level || 1;
  }

  /** Whether this client has the system's screen; some systems need none. */
  isThere(sysID: number): boolean {
    const row = rowOf(sysID);
    return !!row && (!row.prefab || !!resmanager.instance.getBundle(AssetType.Prefab, row.prefab));
  }

  /** Whether the player's level opens a system, with or without a screen: what it gives to the hero counts from here. */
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

  /** Why a system is closed, its level or that it isn't there now; empty for an open one. `byLevel`: a text's number. */
  lockOf(sysID: number, byLevel = 401036): string {
    if (this.isOpenSys(sysID)) return '';
    const level = levelOf(rowOf(sysID)) ?? 0;
    return level > this.playerLevel && this.isThere(sysID) ? text(byLevel, level) : text(107008);
  }

  /** What a player finds new on reaching a level. */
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

  /** Has the red points of a system, or of all, drawn anew: soon and once for a burst of changes, or `now`. */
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

/** Undefined when the data doesn't tell the level: such a system stays closed. */
function levelOf(row: SystemRow | undefined): number | undefined {
  if (!row?.level) return row && 1;
  if (typeof row.level === 'number') return systemmanager.instance.getSystemOpen(row.level)?.playerLv;
  return setting(row.level) || undefined;
}

function lowestLevel(list: readonly number[]): number {
  return Math.min(9999999, ...list.map((id) => levelOf(rowOf(id)) ?? 9999999));
}
