import { DESIGN, engine } from '#engine/engine';
import { find, middle } from '#engine/find';
import type { Node, Point } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import { Sprite } from '#engine/picture/sprite';
import type { GuideStep } from '#main/guide/guidemanager';

/** A place to point at: its middle and its size, in the space of the guide's layer. */
export interface Spot extends Point {
  width: number;
  height: number;
}

/** A step may name the red point of a button: the button then counts only while its red point shows. */
const RED_POINT = /\/\w*redpoint$/i;
/** Room between a target and the edge of the hole. */
export const MARGIN = 8;
/** Share of a tap area that the hole shows, and the area's default size. */
const SHARE = 0.9;
const AREA = 100;

/** The place that a step points to; undefined while its target is missing or covered. */
export function spotOf({ name, fingerPos, clickSize }: GuideStep, layer: Node): Spot | undefined {
  const target = name ? reach(name, layer.parent!.find('node_tip')!.children.at(-1)) : layer;
  if (!target) return undefined;
  const { x, y, width, height } = cover(target, layer);
  const [dx = 0, dy = 0] = fingerPos;
  const [w = AREA, h = AREA] = clickSize;
  const isGiven = !name || clickSize.length > 0;
  return {
    x: x + dx,
    y: y + dy,
    width: isGiven ? Math.floor(w * SHARE) : width + 2 * MARGIN,
    height: isGiven ? Math.floor(h * SHARE) : height + 2 * MARGIN,
  };
}

/** The node under this path, or null if the player can't touch it, for instance because `popup` covers it. */
function reach(path: string, popup: Node | undefined): Node | null {
  const found = find(path);
  const target = (RED_POINT.test(path) && found?.parent) || found;
  // A grey button can't do anything now.
  if (!target || target.getComponent(Sprite)?.grey) return null;
  const { x, y } = middle(target);
  const { width, height } = engine.visible;
  if (Math.abs(x - DESIGN.width / 2) > width / 2 || Math.abs(y - DESIGN.height / 2) > height / 2) return null;
  const above: Node[] = [];
  for (let node: Node | null = target; node; node = node.parent) above.push(node);
  const isCut = above.some((node) => node.getComponent(Clip)?.shows(x, y) === false);
  return isCut || (popup && !above.includes(popup)) ? null : target;
}

function cover(target: Node, layer: Node): Spot {
  const [from, to] = [0, 1].map((end) => {
    const corner = target.toWorld(target.width * (end - target.anchorX), target.height * (end - target.anchorY));
    return layer.toLocal(corner.x, corner.y);
  });
  const [x, y] = [(from.x + to.x) / 2, (from.y + to.y) / 2];
  return { x, y, width: Math.abs(to.x - from.x), height: Math.abs(to.y - from.y) };
}
