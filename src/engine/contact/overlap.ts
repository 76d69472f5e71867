import type { Sensor } from '#engine/contact/sensor';

/** Whether two sensors touch, where they lie in this step. */
export function overlap(a: Sensor, b: Sensor): boolean {
  const dx = b.x - a.x;
  const dy = b.y - a.y;
  const reach = a.reach + b.reach;
  if (dx * dx + dy * dy > reach * reach) return false;
  if (a.width) return b.width ? !apart(a, b, dx, dy) && !apart(b, a, dx, dy) : inBox(a, dx, dy, b.reach);
  return b.width ? inBox(b, dx, dy, a.reach) : true;
}

/** Whether a circle, at a distance from the box's middle, touches the box. */
function inBox(box: Sensor, dx: number, dy: number, radius: number): boolean {
  const x = Math.max(0, Math.abs(dx * box.cos + dy * box.sin) - box.halfWidth);
  const y = Math.max(0, Math.abs(dy * box.cos - dx * box.sin) - box.halfHeight);
  return x * x + y * y <= radius * radius;
}

/** Whether one of the first box's axes separates the two. */
function apart(a: Sensor, b: Sensor, dx: number, dy: number): boolean {
  const cos = Math.abs(a.cos * b.cos + a.sin * b.sin);
  const sin = Math.abs(a.cos * b.sin - a.sin * b.cos);
  return (
    Math.abs(dx * a.cos + dy * a.sin) > a.halfWidth + b.halfWidth * cos + b.halfHeight * sin ||
    Math.abs(dy * a.cos - dx * a.sin) > a.halfHeight + b.halfWidth * sin + b.halfHeight * cos
  );
}
