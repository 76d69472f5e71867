import type { Node } from '#engine/node';
import { Button } from '#engine/touch/button';
import type { NodeTouch, TouchType } from '#engine/touch/nodetouch';

interface Rules {
  /** Whether the node with this index can be dragged and swapped. */
  isFree?: (index: number) => boolean;
  /** Called during a drag; `over` is the node below the dragged one, or -1. After the drag both are -1. */
  held?: (index: number, over: number) => void;
  /** A node was dropped on another one: the caller has to swap their contents. */
  swap: (index: number, other: number) => void;
}

/** px; a touch that moves further is a drag, not a press. */
const SLIP = 12;
const TOUCHES: TouchType[] = ['touch-start', 'touch-move', 'touch-end', 'touch-cancel'];

/** Lets the player drag nodes of equal size onto each other. After a drag they return to their places. */
export function dragToSwap(nodes: readonly Node[], { isFree = () => true, held = () => {}, swap }: Rules): void {
  let home: { x: number; y: number; back: () => void } | undefined;

  const under = (index: number): number => {
    const { worldPosition: own, width, height, scaleX, scaleY } = nodes[index];
    const near = nodes.flatMap((other, i) => {
      const [dx, dy] = [other.worldPosition.x - own.x, other.worldPosition.y - own.y];
      const overlaps = Math.abs(dx) < width * scaleX && Math.abs(dy) < height * scaleY;
      return i !== index && isFree(i) && overlaps ? { i, way: Math.hypot(dx, dy) } : [];
    });
    return near.sort((a, b) => a.way - b.way)[0]?.i ?? -1;
  };

  /** Draws a node above its neighbours, until it goes back. */
  const raise = (node: Node): (() => void) => {
    const { siblingIndex } = node;
    if (node.parent) node.siblingIndex = node.parent.children.length - 1;
    return () => {
      node.siblingIndex = siblingIndex;
    };
  };

  for (const [index, node] of nodes.entries()) {
    const touched = ({ type, x, y, startX, startY, distance }: NodeTouch) => {
      if (type === 'touch-move') {
        if (distance < SLIP || !isFree(index)) return;
        if (!home) {
          const raised = [node, node.parent!].map(raise);
          home = { x: node.x, y: node.y, back: () => raised.map((lower) => lower()) };
          node.getComponent(Button)?.release();
        }
        node.setPosition(home.x + x - startX, home.y + y - startY);
        held(index, under(index));
      } else if (home) {
        const over = type === 'touch-end' ? under(index) : -1;
        node.setPosition(home.x, home.y);
        home.back();
        home = undefined;
        held(-1, -1);
        if (over >= 0) swap(index, over);
      }
    };
    for (const type of TOUCHES) node.on(type, touched);
  }
}
