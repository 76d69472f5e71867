import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Node, Point } from '#engine/node';
import { part, sprite } from '#engine/prefab';
import { tween } from '#engine/time/tween';
import { uihelper } from '#ui/uihelper';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** All rewards have reached their counters. */
    REWARDS_ARRIVED: [];
  }
}

const MOST = 6;
/** Number of rewards that haven't reached their counters yet. */
let pending = 0;
/** Counters on the screen, with the ids of the objects that they count. */
const counters = new Map<Node, number>();

/** A component for rewards in their popup and on their flight: counters don't change before all have arrived. */
export class unbankedreward extends Component {
  constructor() {
    super();
    pending++;
  }

  override onDestroy(): void {
    pending--;
    if (!pending) eventmanager.getInstance().emit(UI_EVT.REWARDS_ARRIVED);
  }
}

export const rewardsPending = (): boolean => pending > 0;

/** Rewards with this object id will fly to this node. */
export function addCounter(node: Node, id: number): void {
  for (const old of counters.keys()) if (!old.valid) counters.delete(old);
  counters.set(node, id);
}

/** Lets a reward fly from a point of the screen to its counter, if that is visible. */
export function flyToCounter(id: number, count: number, from: Point): void {
  const goal = [...counters].find(([node, counted]) => counted === id && node.live)?.[0];
  const layer = engine.scene?.find('tips/node_flytip');
  if (!goal || !layer) return;
  const { x, y } = goal.worldPosition;
  const to = layer.toLocal(x, y);
  for (let i = 0; i < Math.min(MOST, count); i++) {
    const picture = uihelper.instance.getIconResByID(id);
    const reward = layer.add(sprite('reward', picture, { size: [56, 56], with: part(unbankedreward) }));
    reward.worldPosition = from;
    const angle = (i / MOST) * 2 * Math.PI;
    tween(reward)
      .by(0.18, { x: 46 * Math.cos(angle), y: 46 * Math.sin(angle) }, { ease: 'quadOut' })
      .delay(0.04 * i)
      .to(0.4, { ...to, scale: 0.7 }, { ease: 'sineIn' })
      .call(() => reward.destroy())
      .start();
  }
}
