import type { Node } from '#engine/node';
import { uihelper } from '#ui/uihelper';

/** Shows a red point on a node, or none. */
export function showRedPoint(node: Node, [x, y]: readonly [number, number], isThere: boolean, scale = 1): void {
  uihelper.instance.addRedPoint(node, { x, y }, scale, (point) => {
    point.active = isThere;
  });
}
