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

/** Popups by path; each class declares its own, so that it can't be opened with the wrong record. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the popups
export interface Popups {}

/** What the popup of a path is opened with: the parameter of its `receive`. */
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

/** A new popup on its way to the running scene, which places and starts it. */
export interface TipRecord {
  params: unknown;
  rootNode: Node;
  rootPrefabPath: string;
  /** Place on the popup layer; absent: on top. */
  siblingIndex: number | undefined;
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    ADD_TIP: [TipRecord];
    ADD_FLY_TIP_EVT: [Node];
    /** Whether touches are blocked while something loads. */
    SHOW_TOPMASK: [boolean];
  }
}

const bus = eventmanager.getInstance();
const MESSAGE = 'prefab/common/flytip';

/** Opens a popup with its record; `created` comes after the popup got it. */
export function openTip<Path extends keyof Popups>(
  path: Path,
  ...more: [...Given<Opening<Path>>, created?: (root: Node) => void, siblingIndex?: number]
): void {
  openPath(path, ...(more as unknown as [unknown?, ((root: Node) => void)?, number?]));
}

/**
 * The same for a path that only the data know: one that this client lacks is a closed door. Meanwhile the scene may end, or
 * a battle begin, which only its own popups and messages may cover.
 */
export function openPath(path: string, params?: unknown, created?: (root: Node) => void, siblingIndex?: number): void {
  const { scene } = engine;
  const mayCover = path === MESSAGE || ask.isFighting();
  // However long it takes, its button opens it once; a message keeps nobody waiting.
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
      // The next scene may keep touches away for a load of its own.
      if (!isGone) bus.emit(UI_EVT.SHOW_TOPMASK, false);
      return;
    }
    const rootNode = instantiate(asset);
    addResCacheToBaseComponent(rootNode, AssetType.Prefab, path);
    bus.emit(UI_EVT.ADD_TIP, { params, rootNode, rootPrefabPath: path, siblingIndex });
    created?.(rootNode);
  });
}

/** The short message that rises and fades; the same again makes no second one while it rises. */
export function flyMsg(text: string): void {
  openTip(MESSAGE, text, (root: Node) => root.valid && bus.emit(UI_EVT.ADD_FLY_TIP_EVT, root));
}
