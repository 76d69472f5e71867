import type { Node } from '#engine/node';
import { type Place, sprite } from '#engine/prefab';
import { nightText } from '#ui/blocks';

/** "Tap to go on" under results, on a ground of its own; named `node_...` it is bound. */
export const clickContinue = (place: Place, name = 'c_clickcontinue'): Node =>
  sprite(name, 'ui/pill/dark', { size: [220, 48], ...place }, nightText('', 203669, { fontSize: 26, bold: true }));
