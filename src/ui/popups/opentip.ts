import { ask } from '#data/ask';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { requests } from '#data/requests';
import { text } from '#data/text';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { AssetType, resmanager } from '#startup/resmanager';
import { addResCacheToBaseComponent } from '#ui/nodes/basecomponent';

/** Popups by path. Each class declares its own path, so that the compiler checks the parameters. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the popups
export interface Popups {}

/** What a popup is opened with: the parameter of its `receive`. */
export type Opening<Path> = Path extends keyof Popups
  ? Popups[Path] extends { receive(params: infer Params): void }
    ? Params
    : never
  : unknown;
type Given<Params> = [Params] extends [never]
  ? [params?: undefined]
  : undefined extends Params
    ? [params?: Params]
    : [params: Params];

/** A new popup that is sent to the running scene, which adds and shows it. */
export interface TipRecord {
  params: unknown;
  rootNode: Node;
  rootPrefabPath: string;
  /** Position on the popup layer; absent: on top. */
  siblingIndex: number | undefined;
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    ADD_TIP: [TipRecord];
    ADD_FLY_TIP_EVT: [Node];
    /** Blocks all touches while something loads, or allows them again. */
    SHOW_TOPMASK: [boolean];
  }
}

const bus = eventmanager.getInstance();
const MESSAGE = 'prefab/common/flytip';

/** Opens a popup. `created` is called after the popup's `receive`. */
export function openTip<Path extends keyof Popups>(
  path: Path,
  ...more: [...Given<Opening<Path>>, created?: (root: Node) => void, siblingIndex?: number]
): void {
  openPath(path, ...(more as unknown as [unknown?, ((root: Node) => void)?, number?]));
}

/**
 * The same for paths that come from the data. If this client has no such popup, the player is told that it isn't open
 * yet. The popup doesn't open if another scene or a battle began while it was loading. Messages may cover a battle.
 */
export function openPath(path: string, params?: unknown, created?: (root: Node) => void, siblingIndex?: number): void {
  const { scene } = engine;
  const mayCover = path === MESSAGE || ask.isFighting();
  // Locks the pressed button until the popup is loaded, so that it opens only once. Messages lock nothing.
  const come = path === MESSAGE ? () => {} : requests.wait();
  bus.emit(UI_EVT.SHOW_TOPMASK, true);
  resmanager.instance.loadResource(AssetType.Prefab, path, (error, asset) => {
    come();
    if (!asset) {
      console.warn(`popup ${path}:`, error);
      bus.emit(UI_EVT.SHOW_TOPMASK, false);
      const isThere = !!resmanager.instance.getBundle(AssetType.Prefab, path);
      if (path !== MESSAGE) flyMsg(text(isThere ? 100073 : 107008));
      return;
    }
    const isGone = scene !== engine.scene;
    if (isGone || (ask.isFighting() && !mayCover)) {
      addResCacheToBaseComponent(null, AssetType.Prefab, path);
      // A new scene may have blocked touches itself, for something that it loads.
      if (!isGone) bus.emit(UI_EVT.SHOW_TOPMASK, false);
      return;
    }
    const rootNode = instantiate(asset);
    addResCacheToBaseComponent(rootNode, AssetType.Prefab, path);
    bus.emit(UI_EVT.ADD_TIP, { params, rootNode, rootPrefabPath: path, siblingIndex });
    created?.(rootNode);
  });
}

/** Shows a short message that rises and fades. The same text isn't shown again before it fades. */
export function flyMsg(text: string): void {
  openTip(MESSAGE, text, (root: Node) => root.valid && bus.emit(UI_EVT.ADD_FLY_TIP_EVT, root));
}
