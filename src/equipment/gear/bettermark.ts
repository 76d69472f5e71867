import type { Node } from '#engine/node';
import { label, sprite } from '#engine/prefab';
import { colour } from '#ui/blocks';

/** On the icon of a piece that beats the worn one. */
export const betterMark = (name: string): Node =>
  sprite(
    name,
    'ui/button/small/red',
    { at: [-26, 38], size: [66, 32], active: false },
    label('', '更强', { fontSize: 20, bold: true, color: colour.cream }),
  );
