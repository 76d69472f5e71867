import { UI_EVT } from '#data/events/eventdef';
import { requests } from '#data/requests';
import { text } from '#data/text';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { instantiate, node, part, sprite } from '#engine/prefab';
import { wallTime } from '#engine/time/scheduler';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import { Control } from '#engine/touch/control';
import { basecomponent } from '#ui/nodes/basecomponent';
import { basetip } from '#ui/popups/basetip';
import { flytip } from '#ui/popups/flytip';
import { flyMsg, type TipRecord } from '#ui/popups/opentip';

/** Popups on the upper layer, which stay when all others are closed. */
const FLYING = ['prefab/common/flytip', 'prefab/tips/attrchangetip'];
/** Seconds after which touches are allowed again, even if the load hasn't ended. */
const LOCKED = 2;

/** Seconds after which a load or a request shows a turning sign. */
const QUICK = 0.3;

/** Adds new popups to the scene and shows them; `tipLayers` builds it. */
class tiphost extends basecomponent {
  node_tip!: Node;
  node_flytip!: Node;
  node_topmask!: Node;
  node_coming!: Node;
  node_turning!: Node;
  /** When the load began that blocks touches. */
  #loadsSince = Number.POSITIVE_INFINITY;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(UI_EVT.ADD_TIP, this.#add);
    this.addEvt(UI_EVT.CLEAR_TIP, this.#closeAll);
    this.addEvt(UI_EVT.SHOW_TOPMASK, this.#lock);
    this.addEvt(UI_EVT.REQUEST_DROPPED, () => flyMsg(text(100073)));
    tween(this.node_turning).by(2, { angle: -360 }).forever().start();
  }

  #add({ rootNode, rootPrefabPath, params, siblingIndex }: TipRecord): void {
    const layer = FLYING.includes(rootPrefabPath) ? this.node_flytip : this.node_tip;
    if (layer.children.some((child) => child.getComponent(flytip)?.isSaying(params))) {
      rootNode.destroy();
      this.#lock(false);
      return;
    }
    // A button that is held down would go on paying behind the popup.
    if (layer === this.node_tip) Button.repeating?.release();
    layer.insert(rootNode, siblingIndex ?? layer.children.length);
    const tip = rootNode.getComponent(basetip);
    if (tip) tip.show();
    else this.#lock(false);
    const isGiven = params !== undefined && params !== null;
    if (isGiven || !tip?.receive.length) tip?.receive(params as never);
  }

  #closeAll(): void {
    for (const root of [...this.node_tip.children].reverse()) root.getComponent(basetip)?.hide();
  }

  #lock(on: boolean): void {
    const mask = this.node_topmask;
    wallTime.stop(this);
    mask.active = on;
    this.#loadsSince = on ? wallTime.now : Number.POSITIVE_INFINITY;
    if (on) wallTime.after(LOCKED, () => (mask.active = false), this);
    this.update();
  }

  override update(): void {
    const since = Math.min(this.#loadsSince, requests.waiting[0]?.askedAt ?? Number.POSITIVE_INFINITY);
    this.node_coming.active = wallTime.now - since >= QUICK;
  }
}

/**
 * The upper layers of every scene: popups, `between`, messages, and a layer that blocks touches while something loads.
 * A scene must emit `UI_EVT.CLEAR_TIP` before it changes its view.
 */
export function tipLayers(...between: Node[]): Node {
  const screen = { to: 'screen', left: 0, right: 0, top: 0, bottom: 0 } as const;
  return instantiate(() =>
    node(
      'tips',
      { with: part(tiphost) },
      node('node_tip'),
      ...between,
      node('node_flytip'),
      sprite(
        'node_coming',
        'ui/pill/dark',
        { at: [0, -130], size: [112, 112], active: false },
        sprite('node_turning', 'icon/yin-yang', { size: [80, 80] }),
      ),
      node('node_topmask', { size: [1, 1], active: false, with: [new Control(), part(Widget, screen)] }),
    ),
  );
}
