import { engine } from '#engine/engine';
import type { Node } from '#engine/node';

/** The topmost node of a name among those that show; `a/b`: the topmost b below the topmost a. */
export function find(path: string, root: Node = engine.root): Node | undefined {
  return path.split('/').reduce<Node | undefined>((above, name) => above && topmost(above, name), root);
}

function topmost(above: Node, name: string): Node | undefined {
  for (const child of [...above.children].reverse()) {
    const found = child.active ? (topmost(child, name) ?? (child.name === name ? child : undefined)) : undefined;
    if (found) return found;
  }
  return undefined;
}
