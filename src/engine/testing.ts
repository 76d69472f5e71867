import type { Class, Component } from '#engine/component';
import { engine } from '#engine/engine';
import { find, middle } from '#engine/find';
import type { Node } from '#engine/node';
import { node } from '#engine/prefab';
import { TextBase } from '#engine/text/textbase';
import { Button } from '#engine/touch/button';
import { touch } from '#engine/touch/touch';

// For tests: reads what the screen shows, and touches it.

export { find, middle };

/** Shows only these nodes; their positions are measured from the middle of the screen. */
export function showScene(...nodes: Node[]): void {
  engine.run(node('scene', { at: [360, 640] }, ...nodes));
}

/** All visible components of a class, from `root` downwards. */
export const allOf = <T extends Component>(root: Node, type: Class<T>): T[] => [
  ...root.components.filter((component): component is T => component instanceof type),
  ...root.children.filter(({ active }) => active).flatMap((child) => allOf(child, type)),
];

export function textOf(path: string, root?: Node): string | undefined {
  return find(path, root)?.getComponent(TextBase)?.text;
}

/** Touches a point for a moment, the middle of the screen if none is given. */
export function tap(x = 360, y = 640): void {
  touch.start(1, x, y);
  touch.end(1, x, y);
}

/** The names of all buttons that show, the topmost first. */
export const buttons = (): string => {
  const names = allOf(engine.root, Button).map(({ node }) => node.name);
  return [...new Set(names.reverse())].filter(Boolean).join(', ');
};

/** Touches the visible node with this name. */
export function press(path: string, root?: Node): void {
  const node = find(path, root);
  if (!node) throw new Error(`"${path}" doesn't show; there are ${buttons()}`);
  const { x, y } = middle(node);
  tap(x, y);
}
