import { UI_EVT } from '#data/events/eventdef';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { instantiate, node, part } from '#engine/prefab';
import { wallTime } from '#engine/time/scheduler';
import { Control } from '#engine/touch/control';
import { basecomponent } from '#ui/nodes/basecomponent';
import { basetip } from '#ui/popups/basetip';
import type { TipRecord } from '#ui/popups/opentip';

/** Popups that stay when all others are closed. */
const FLYING = ['prefab/common/flytip', 'prefab/tips/attrchangetip'];
/** A load that never answers keeps the player out no longer than this. */
const LOCKED = 2;

/** Places and starts popups; `tipLayers` builds it for a scene. */
class tiphost extends basecomponent {
  node_tip!: Node;
  node_flytip!: Node;
  node_topmask!: Node;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(UI_EVT.ADD_TIP, this.#add);
    this.addEvt(UI_EVT.CLEAR_TIP, this.#closeAll);
    this.addEvt(UI_EVT.SHOW_TOPMASK, this.#lock);
  }

  #add({ rootNode, rootPrefabPath, params, siblingIndex }: TipRecord): void {
    const layer = FLYING.includes(rootPrefabPath) ? this.node_flytip : this.node_tip;
    layer.insert(rootNode, siblingIndex ?? layer.children.length);
    const tip = rootNode.getComponent(basetip);
    tip?.show();
    if (params !== undefined && params !== null) tip?.receive(params as never);
  }

  #closeAll(): void {
    for (const root of [...this.node_tip.children].reverse()) root.getComponent(basetip)?.hide();
  }

  #lock(on: boolean): void {
    const mask = this.node_topmask;
    wallTime.stop(this);
    mask.active = on;
    if (on) wallTime.after(LOCKED, () => (mask.active = false), this);
  }
}

/**
 * The upper layers of every scene, for popups, for messages above them, and one that keeps all touches while something
 * loads. A scene that changes its view raises `UI_EVT.CLEAR_TIP` first.
 */
export function tipLayers(): Node {
  const screen = { to: 'screen', left: 0, right: 0, top: 0, bottom: 0 } as const;
  return instantiate(() =>
    node(
      'tips',
      { with: part(tiphost) },
      node('node_tip'),
      node('node_flytip'),
      node('node_topmask', { size: [1, 1], active: false, with: [new Control(), part(Widget, screen)] }),
    ),
  );
}
