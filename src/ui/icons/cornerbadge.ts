import type { Node } from '#engine/node';
import { sprite } from '#engine/prefab';
import { nightText, thinOutline } from '#ui/blocks';

/** A ribbon with a word over the upper left corner of an icon. */
export function cornerBadge(name: string, look: 'red' | 'jade' | 'gold', text: string | number): Node {
  return sprite(
    name,
    `ui/badge/${look}`,
    { at: [-16, 16] },
    nightText('label', text, {
      at: [-9, 9],
      size: [56, 24],
      angle: 45,
      fontSize: 20,
      bold: true,
      outline: thinOutline,
    }),
  );
}
