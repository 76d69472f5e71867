import type { Node } from '#engine/node';
import { node, sprite } from '#engine/prefab';
import { tween } from '#engine/time/tween';
import { colour } from '#ui/blocks';

const SPARKS = 18;
const out = { ease: 'quadOut' } as const;

/** Rings and sparks fly out from a node that has just been upgraded; a new burst replaces a running one. */
export function burst(grown: Node, size = 420): void {
  grown.find('burst')?.destroy();
  const rings = [colour.straw, 0xffffff].map((color, i) => {
    const ring = sprite('', 'effect/ring', { size: [size, size], scale: 0.2, color });
    tween(ring)
      .delay(0.1 * i)
      .to(0.4, { scale: 1 - 0.25 * i }, out)
      .to(0.2, { opacity: 0 })
      .start();
    return ring;
  });
  const sparks = Array.from({ length: SPARKS }, (_, i) => {
    const angle = (i / SPARKS) * 2 * Math.PI + (i % 3) * 0.1;
    const way = size * (0.36 + ((i * 37) % 17) / 100);
    const width = 26 + ((i * 17) % 34);
    const color = i % 2 ? colour.straw : 0xffffff;
    const spark = sprite('', 'effect/spark', { size: [width, width], color, scale: 0.4 });
    tween(spark)
      .to(0.4, { x: Math.cos(angle) * way, y: Math.sin(angle) * way, scale: 1 }, out)
      .to(0.35, { scale: 0.2, opacity: 0 })
      .start();
    return spark;
  });
  const made = grown.add(node('burst', {}, ...rings, ...sparks));
  tween(made)
    .delay(0.8)
    .call(() => made.destroy())
    .start();
}
