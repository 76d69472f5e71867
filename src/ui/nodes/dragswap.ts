import type { Node } from '#engine/node';
import { Button } from '#engine/touch/button';
import type { NodeTouch, TouchType } from '#engine/touch/nodetouch';

interface Rules {
  /** Whether one takes part, by its place among them. */
  isFree?: (index: number) => boolean;
  /** While one is held: over which other one it lies, -1 for none. Nothing is held any more: both are -1. */
  held?: (index: number, over: number) => void;
  /** It was dropped on another one; what they show is for the caller to exchange. */
  swap: (index: number, other: number) => void;
}

/** px from which on a touch is a drag, and no press. */
const SLIP = 12;
const TOUCHES: TouchType[] = ['touch-start', 'touch-move', 'touch-end', 'touch-cancel'];

/** Lets nodes of equal size be dragged onto each other; they go back to their places themselves. */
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
