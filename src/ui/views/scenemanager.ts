import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { DESIGN, engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate, sprite } from '#engine/prefab';
import { tween } from '#engine/time/tween';
import { touch } from '#engine/touch/touch';
import { AssetType, resmanager } from '#startup/resmanager';
import { colour } from '#ui/blocks';
import { addResCacheToBaseComponent, basecomponent, type GuideRow } from '#ui/nodes/basecomponent';
import { flyMsg, openPath } from '#ui/popups/opentip';
import { audiomanager } from '#ui/sound/audiomanager';
import type { sysdata } from '#ui/systems/sysdata';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM, SYS_VIEW_TYPE } from '#ui/systems/systems';

/** What a view is opened with. The view's `receive` gets all of it. */
export interface ViewParams {
  /** Where the guide's finger points. */
  obtainCfg?: GuideRow | null;
  /** If the view is already open, closes the popups above it. */
  isClearTips?: boolean;
  /** The page that an obtain way leads to. With it the activity hub is built again even if it is open. */
  jumpParam?: readonly number[];
  [name: string]: unknown;
}

export interface ViewRecord {
  readonly sysData: sysdata;
  readonly params: ViewParams;
  readonly rootNode: Node;
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** A new view without a parent yet: the running scene places it and calls its `receive`. */
    CHANGE_VIEW: [ViewRecord];
    /** The current view was opened again. */
    CHANGE_VIEW_UPDATE: [params: ViewParams, sysID: number];
    /** The player is back on the idle map: its scroll position. */
    MAINVIEW_SCROLL_ING: [number];
  }
}

const bus = eventmanager.getInstance();
const { GatherView, ONHOOK, TEAM, ALTAR, BATTLE, DAILY_ACTIVITY } = SYS_VIEW_ENUM;

/** Opens screens by system id. One full view is open at a time; the earlier ones are remembered for the way back. */
export class scenemanager {
  static readonly instance = new scenemanager();

  #current: ViewRecord | null = null;
  /** The views that were opened, the current one last. */
  #history: { sysID: number; params: ViewParams }[] = [];
  /** Number of the newest request for a view. If a newer one exists when a view is loaded, that view is dropped. */
  #newest = 0;
  #loading = false;
  /** Requests that come while one view replaces another wait here. */
  #later: (() => void)[] | null = null;

  getCurViewData(): ViewRecord | null {
    return this.#current;
  }

  changeViewBySysID(sysID: number, params: ViewParams = {}): void {
    this.#open(sysID, params, false);
  }

  /** Opens the previous view with its old parameters and these. If it can't be opened, it is forgotten. */
  returnToRecordPreview(extraParams?: ViewParams): void {
    const top = this.#history.pop();
    const previous = this.#history.pop();
    if (top) this.#history.push(top);
    if (previous) {
      this.#open(previous.sysID, { ...previous.params, ...extraParams }, true);
    } else this.#open(top?.sysID === ALTAR ? TEAM : ONHOOK, {}, true);
  }

  clearRecordPreviewData(): void {
    this.#history = [];
  }

  /** Replaces the current scene and all its views. `name`: with or without "scene/". */
  replaceScene(name: string): void {
    const path = name.startsWith('scene/') ? name : `scene/${name}`;
    resmanager.instance.loadResource(AssetType.Scene, path, (error, asset) => {
      if (!asset) {
        console.error(`scene ${path}:`, error);
        return;
      }
      this.reset();
      const scene = instantiate(asset);
      addResCacheToBaseComponent(scene, AssetType.Scene, path);
      engine.run(scene);
      fadeIn();
    });
  }

  reset(): void {
    this.#dropLoad();
    this.#later = null;
    this.#current = null;
    this.#history = [];
  }

  deleteBattleView(): void {
    if (this.#current?.sysData.sysID === BATTLE) this.#current.rootNode.destroy();
  }

  /** `back`: the new view replaces the current one in the history. */
  #open(sysID: number, params: ViewParams, back: boolean): void {
    if (this.#later) {
      this.#later.push(() => this.#open(sysID, params, back));
      return;
    }
    const current = this.#current;
    if (current?.rootNode.valid && current.sysData.sysID === sysID) {
      this.#dropLoad();
      this.#remember(current);
      if (params.isClearTips) bus.emit(UI_EVT.CLEAR_TIP);
      // An obtain way may lead to another page of the same view.
      if (!params.isClearTips || params.jumpParam?.length) bus.emit(UI_EVT.CHANGE_VIEW_UPDATE, params, sysID);
      guide(current.rootNode, params);
      if (sysID !== DAILY_ACTIVITY || !params.jumpParam) return;
    }
    const sysData = systemmanager.instance.getSysByID(sysID);
    if (!sysData || !systemmanager.instance.isOpenSys(sysID)) {
      if (!systemmanager.instance.isThere(sysID)) console.warn(`system ${sysID}: no ${sysData?.rootPrefab ?? 'row'}`);
      flyMsg(systemmanager.instance.lockOf(sysID, 104043));
      bus.emit(UI_EVT.CHANGE_VIEW_ERROR);
    } else if (!sysData.rootPrefab) bus.emit(UI_EVT.CHANGE_VIEW_ERROR);
    else if (sysData.viewType === SYS_VIEW_TYPE.TIP) {
      openPath(sysData.rootPrefab, { params, sysData }, (root) => {
        preloadPages(sysData);
        guide(root, params);
      });
    } else this.#load(sysData, sysData.rootPrefab, params, back);
  }

  /** Cancels a view that is still loading. */
  #dropLoad(): void {
    this.#newest++;
    if (this.#loading) bus.emit(UI_EVT.SHOW_TOPMASK, false);
    this.#loading = false;
  }

  #load(sysData: sysdata, path: string, params: ViewParams, back: boolean): void {
    const request = ++this.#newest;
    this.#loading = true;
    bus.emit(UI_EVT.SHOW_TOPMASK, true);
    resmanager.instance.loadResource(AssetType.Prefab, path, (error, asset) => {
      if (request !== this.#newest) {
        if (asset) addResCacheToBaseComponent(null, AssetType.Prefab, path);
        return;
      }
      this.#loading = false;
      // Before the view is shown, because that may lock the screen again.
      bus.emit(UI_EVT.SHOW_TOPMASK, false);
      if (asset) {
        const rootNode = instantiate(asset);
        addResCacheToBaseComponent(rootNode, AssetType.Prefab, path);
        this.#show({ sysData, params, rootNode }, back);
      } else {
        console.warn(`view ${path}:`, error);
        flyMsg(`${sysData.name} --> 加载失败:`);
        bus.emit(UI_EVT.CHANGE_VIEW_ERROR);
      }
    });
  }

  #show(view: ViewRecord, back: boolean): void {
    const old = this.#current;
    const replaced = old?.rootNode.valid ? old.sysData : null;
    const later: (() => void)[] = [];
    this.#later = later;
    old?.rootNode.destroy();
    this.#current = view;
    const { sysID, bgMusic } = view.sysData;
    touch.multi = sysID === GatherView;
    guide(view.rootNode, view.params);
    preloadPages(view.sysData);
    if (back) this.#history.pop();
    this.#remember(view);
    bus.emit(UI_EVT.CHANGE_VIEW, view);
    this.#later = null;
    // Battles start the music of their map themselves.
    if (sysID !== GatherView && sysID !== BATTLE) audiomanager.instance.playBgMusic(sysID, bgMusic);
    if (sysID === ONHOOK && replaced) bus.emit(UI_EVT.MAINVIEW_SCROLL_ING, replaced.scroll_x - 1);
    for (const open of later) open();
  }

  /** Adds a view to the history. Removes a battle before it, so that the way back never leads into a battle. */
  #remember({ sysData: { sysID }, params }: ViewRecord): void {
    const before = this.#history.at(-1)?.sysID;
    if (before !== sysID && (before === GatherView || before === BATTLE)) {
      this.#history.pop();
      const stood = this.#history.map((one) => one.sysID).lastIndexOf(sysID);
      if (stood >= 0) this.#history.length = stood;
    }
    if (this.#history.at(-1)?.sysID !== sysID) this.#history.push({ sysID, params });
  }
}

/** Lets the new scene appear out of a dark screen. */
function fadeIn(): void {
  const { width, height } = engine.visible;
  const at = [DESIGN.width / 2, DESIGN.height / 2] as const;
  const dark = engine.root.add(sprite('dark', 'ui/mask/white', { at, size: [width, height], color: colour.ink }));
  tween(dark)
    .to(0.2, { opacity: 0 })
    .call(() => dark.destroy())
    .start();
}

function guide(root: Node, params: ViewParams): void {
  const component = root.getComponent(basecomponent);
  if (component && params.obtainCfg) component.obtainCfg = params.obtainCfg;
}

/** Loads the pages in advance, so that they open at once. */
function preloadPages({ tab = {} }: sysdata): void {
  for (const key of Object.keys(tab)) {
    const page = systemmanager.instance.getSysByID(Number(key))?.rootPrefab;
    if (page) resmanager.instance.preloadResource(AssetType.Prefab, page);
  }
}
