import type { Node } from '#engine/node';
import type { Place } from '#engine/prefab';
import { heading } from '#ui/blocks';

/** "Tap to go on" under results; named `node_...` it is bound. */
export const clickContinue = (place: Place, name = 'c_clickcontinue'): Node =>
  heading(name, 203669, { fontSize: 26, ...place });
