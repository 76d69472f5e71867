import { sdkmanager } from '#channel/sdkmanager';
import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { ladder } from '#data/tools/ladder';
import { wallTime } from '#engine/time/scheduler';
import { guidemanager } from '#main/guide/guidemanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const BATTLES: readonly number[] = [SYS_VIEW_ENUM.GatherView, SYS_VIEW_ENUM.BATTLE];
/** Seconds within which the level-up popup has to appear. */
const PATIENCE = 10;

/** Announces each new level once. Levels gained in a battle are announced after it. */
export class levelrise {
  /** The level that the player has seen announced. */
  before = 0;
  #reached = 0;
  #popupUntil = 0;

  start(level: number): void {
    this.before = level;
    this.#reached = level;
    this.#popupUntil = 0;
  }

  /** Called when the player sees the popup. */
  shown(level: number): void {
    this.before = level;
    this.#popupUntil = 0;
  }

  reach(level: number): void {
    const from = this.#reached;
    if (level <= from) return;
    this.#reached = level;
    // The guide waits for the popup.
    startGuide(from, level);
    this.#tell();
    sdkmanager.instance.sdkUprole(commondefine.EVENT_ROLE.LEVELUP);
    systemmanager.instance.dispathRedPoint();
  }

  /** Called when a new view has closed all popups, even those that nobody had seen yet. */
  viewChanged(): void {
    this.#popupUntil = 0;
    this.#tell();
  }

  #tell(): void {
    if (this.before >= this.#reached || wallTime.now < this.#popupUntil) return;
    const view = scenemanager.instance.getCurViewData()?.sysData.sysID ?? 0;
    if (BATTLES.includes(view)) return;
    this.#popupUntil = wallTime.now + PATIENCE;
    tipsmanager.instance.showLevelUpTip();
  }
}

/** At most one guide begins, that of the lowest level. */
function startGuide(from: number, to: number): void {
  for (const { LV } of ladder(clientdb.instance.getData('exp'), from + 1, to)) {
    if (guidemanager.instance.checkSystemGuide(systemmanager.instance.getOpenSysIDByLevel(LV))) return;
  }
}
