import type { Node } from '#engine/node';
import { label, node, sprite } from '#engine/prefab';
import { colour } from '#ui/blocks';

/** Shown instead of the next upgrade at the highest level. */
export const reachedTop = (text: number | string, at: readonly [number, number] = [0, -440]): Node =>
  node(
    'node_max',
    { at },
    sprite('', 'effect/rays', { at: [0, 50], size: [380, 380], color: colour.gold, opacity: 150 }),
    sprite('', 'portrait/trophy-cup@gold', { at: [0, 50], size: [190, 190] }),
    label('text_max', text, { at: [0, -84], family: 'title', fontSize: 36, color: colour.cinnabar }),
  );
