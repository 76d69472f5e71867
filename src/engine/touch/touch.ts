import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import { controls, NodeTouch, type TouchType } from '#engine/touch/nodetouch';

const TYPES: readonly TouchType[] = ['touch-start', 'touch-move', 'touch-end', 'touch-cancel'];

const touchable = (node: Node) => controls(node).length > 0 || TYPES.some((type) => node.hears(type));

/** Paths to the touchable nodes under a point, the topmost first. */
function pathsAt(x: number, y: number, node: Node = engine.root, above: Node[] = [], found: Node[][] = []): Node[][] {
  if (!node.active) return found;
  const clip = node.getComponent(Clip);
  if (clip?.enabled && !clip.shows(x, y)) return found;
  const path = [...above, node];
  for (let i = node.children.length - 1; i >= 0; i--) pathsAt(x, y, node.children[i], path, found);
  if (touchable(node) && node.covers(x, y)) found.push(path);
  return found;
}

const under = (path: readonly Node[], x: number, y: number) =>
  path[path.length - 1].covers(x, y) &&
  path.every((node) => {
    const clip = node.getComponent(Clip);
    return !clip?.enabled || clip.shows(x, y);
  });

/** Receives touches from the web page or a test, in design space. */
class TouchInput {
  /** Several fingers at once: battles want it, menus don't. */
  multi = false;
  readonly #fingers = new Map<number, NodeTouch[]>();

  start(id: number, x: number, y: number): void {
    if (this.#fingers.has(id)) this.cancel(id);
    if (!this.multi && this.#fingers.size) return;
    const touches: NodeTouch[] = [];
    this.#fingers.set(id, touches);
    for (const path of pathsAt(x, y)) {
      const target = path[path.length - 1];
      // A parent of an earlier target has already had the touch, on its way up.
      if (!target.live || touches.some((touch) => touch.path.includes(target))) continue;
      const touch = new NodeTouch(id, path, x, y);
      touches.push(touch);
      touch.send('touch-start');
      if (!touch.preventSwallow) break;
    }
  }

  move(id: number, x: number, y: number): void {
    for (const touch of this.#fingers.get(id) ?? []) {
      touch.moveTo(x, y);
      touch.send('touch-move');
    }
  }

  /** A touch that ends outside the node where it began is a cancel. */
  end(id: number, x: number, y: number): void {
    const touches = this.#fingers.get(id) ?? [];
    this.#fingers.delete(id);
    for (const touch of touches) {
      touch.moveTo(x, y);
      touch.send(under(touch.path, x, y) ? 'touch-end' : 'touch-cancel');
    }
  }

  cancel(id: number): void {
    const touches = this.#fingers.get(id) ?? [];
    this.#fingers.delete(id);
    for (const touch of touches) touch.send('touch-cancel');
  }

  cancelAll(): void {
    for (const id of [...this.#fingers.keys()]) this.cancel(id);
  }

  /** The innermost control under the pointer that can use it gets the wheel; nothing beneath a control does. */
  wheel(x: number, y: number, dx: number, dy: number): void {
    for (const path of pathsAt(x, y)) {
      const used = path.reverse().some((node) => controls(node).some((control) => control.wheel(dx, dy)));
      if (used || controls(path[0]).length) return;
    }
  }
}

export const touch = new TouchInput();
