import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { AssetType, resmanager } from '#startup/resmanager';
import { addResCacheToBaseComponent } from '#ui/nodes/basecomponent';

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
    CLEAR_TIP: [];
    /** Whether touches are blocked while something loads. */
    SHOW_TOPMASK: [boolean];
  }
}

const bus = eventmanager.getInstance();
const MESSAGE = 'prefab/common/flytip';

/** Opens the popup of a path, unless the scene ends meanwhile; one that this client lacks is a closed door. `created` comes after the popup got its `params`. */
export function openTip(path: string, params?: unknown, created?: (root: Node) => void, siblingIndex?: number): void {
  const { scene } = engine;
  bus.emit(UI_EVT.SHOW_TOPMASK, true);
  resmanager.instance.loadResource(AssetType.Prefab, path, (error, asset) => {
    if (!asset) {
      console.warn(`popup ${path}: ${error?.message}`);
      bus.emit(UI_EVT.SHOW_TOPMASK, false);
      const isThere = !!resmanager.instance.getBundle(AssetType.Prefab, path);
      if (!isThere && path !== MESSAGE) flyMsg(text(107008));
      return;
    }
    if (scene !== engine.scene) {
      addResCacheToBaseComponent(null, AssetType.Prefab, path);
      return;
    }
    const rootNode = instantiate(asset);
    addResCacheToBaseComponent(rootNode, AssetType.Prefab, path);
    bus.emit(UI_EVT.ADD_TIP, { params, rootNode, rootPrefabPath: path, siblingIndex });
    created?.(rootNode);
  });
}

/** The short message that rises and fades. */
export function flyMsg(text: string): void {
  openTip(MESSAGE, text, (root) => bus.emit(UI_EVT.ADD_FLY_TIP_EVT, root));
}
