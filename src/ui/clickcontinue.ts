import type { Node } from '#engine/node';
import type { Place } from '#engine/prefab';
import { heading } from '#ui/blocks';

/** "Tap to go on" under results. */
export const clickContinue = (place: Place): Node => heading('c_clickcontinue', 203669, { fontSize: 26, ...place });
