import type { Node } from '#engine/node';
import { label, sprite } from '#engine/prefab';
import { colour, darkOutline } from '#ui/blocks';

/** A ribbon with a word over the upper left corner of an icon. */
export function cornerBadge(name: string, look: 'red' | 'jade' | 'gold', text: string | number): Node {
  return sprite(
    name,
    `ui/badge/${look}`,
    { at: [-16, 16] },
    label('label', text, {
      at: [-9, 9],
      size: [56, 24],
      angle: 45,
      fontSize: 18,
      bold: true,
      color: colour.cream,
      outline: { ...darkOutline, width: 2 },
    }),
  );
}
