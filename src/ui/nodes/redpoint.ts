import type { Node } from '#engine/node';
import { uihelper } from '#ui/uihelper';

/** Shows or hides a node's red point. */
export function showRedPoint(node: Node, [x, y]: readonly [number, number], isThere: boolean, scale = 1): void {
  uihelper.instance.addRedPoint(node, { x, y }, scale, (point) => {
    point.active = isThere;
  });
}
