import type { Node } from '#engine/node';
import { label, node, sprite } from '#engine/prefab';
import { colour } from '#ui/blocks';

/** In place of the next step. */
export const reachedTop = (text: number | string): Node =>
  node(
    'node_max',
    { at: [0, -470] },
    sprite('', 'icon/trophy-cup@gold', { at: [0, 50], size: [92, 92] }),
    label('', text, { at: [0, -30], family: 'title', fontSize: 34, color: colour.cinnabar }),
  );
