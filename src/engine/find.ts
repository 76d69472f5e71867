import { engine } from '#engine/engine';
import type { Node, Point } from '#engine/node';

/** The topmost visible node with this name; `a/b` finds the topmost b inside the topmost a. */
export function find(path: string, root: Node = engine.root): Node | undefined {
  return path.split('/').reduce<Node | undefined>((above, name) => above && topmost(above, name), root);
}

function topmost({ children }: Node, name: string): Node | undefined {
  for (let i = children.length - 1; i >= 0; i--) {
    const child = children[i];
    const found = child.active ? (topmost(child, name) ?? (child.name === name ? child : undefined)) : undefined;
    if (found) return found;
  }
  return undefined;
}

/** In design space. */
export function middle(node: Node): Point {
  return node.toWorld(node.width * (0.5 - node.anchorX), node.height * (0.5 - node.anchorY));
}
