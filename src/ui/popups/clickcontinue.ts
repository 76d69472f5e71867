import type { Node } from '#engine/node';
import { type Place, sprite } from '#engine/prefab';
import { nightText } from '#ui/blocks';

/** The text "tap to continue" below results. Named `node_...` it fills the field of the same name. */
export const clickContinue = (place: Place, name = 'c_clickcontinue'): Node =>
  sprite(name, 'ui/pill/dark', { size: [220, 48], ...place }, nightText('', 203669, { fontSize: 26, bold: true }));
