import { sdkmanager } from '#channel/sdkmanager';
import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { wallTime } from '#engine/time/scheduler';
import { guidemanager } from '#main/guide/guidemanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';

/** An entry of the popup that presents new features. */
export interface Unlock {
  obtainWayID: number;
  openLv: number;
}

/** Seconds that the level-up popup has to appear. */
const PATIENCE = 10;

/** Announces each level once, also when the next one comes before the popup of the last. */
export class levelrise {
  /** The level that the level-up popup showed last: it tells everything since then. */
  before = 0;
  #announced = 0;
  #popupUntil = 0;

  start(level: number): void {
    this.before = level;
    this.#announced = level;
    this.#popupUntil = 0;
  }

  /** The popup is on the screen. */
  shown(level: number): void {
    this.before = level;
    this.#popupUntil = 0;
  }

  reach(level: number): void {
    const from = this.#announced;
    if (level <= from) return;
    this.#announced = level;
    const unlocks = unlockedBetween(from, level);
    // Beneath whatever is open, the level-up popup included: it waits for its turn.
    if (unlocks.length) tipsmanager.instance.showTip('prefab/tips/unlocksystemtip', unlocks, undefined, 0);
    if (!startGuide(from, level) && guidemanager.instance.isFinished()) this.#showPopup();
    sdkmanager.instance.sdkUprole(commondefine.EVENT_ROLE.LEVELUP);
    systemmanager.instance.dispathRedPoint();
  }

  #showPopup(): void {
    if (wallTime.now < this.#popupUntil) return;
    this.#popupUntil = wallTime.now + PATIENCE;
    tipsmanager.instance.showLevelUpTip();
  }
}

function unlockedBetween(from: number, to: number): Unlock[] {
  const [levels, ways] = [clientdb.instance.getData('exp'), clientdb.instance.getData('obtainway')];
  const found = new Map<number, number>();
  for (let level = from + 1; level <= to; level++) {
    for (const id of levels?.[level]?.obtainWayID ?? []) {
      const openLevel = ways?.[id]?.openLevel ?? 0;
      if (openLevel > from && openLevel <= to) found.set(id, openLevel);
    }
  }
  return [...found]
    .map(([obtainWayID, openLv]) => ({ obtainWayID, openLv }))
    .sort((a, b) => a.openLv - b.openLv || a.obtainWayID - b.obtainWayID);
}

/** At most one guide begins, that of the lowest level. */
function startGuide(from: number, to: number): boolean {
  for (let level = from + 1; level <= to; level++) {
    const systems = systemmanager.instance.getOpenSysIDByLevel(level);
    if (systems.length && guidemanager.instance.checkSystemGuide(systems)) return true;
  }
  return false;
}
