import type { Node } from '#engine/node';
import { node, sprite } from '#engine/prefab';
import type { artcell } from '#growth/arts/screens/artcell';
import { artIcon, lesson, risingParts } from '#growth/arts/screens/artparts';
import { paperText } from '#ui/blocks';

/** The list row of inner methods and techniques. */
export const artRow = (name: string, component: artcell, quality: number): Node =>
  node(
    name,
    { size: [620, 128], with: component },
    sprite('', 'ui/row/light', { size: [620, 120] }),
    artIcon([-244, 0], quality, sprite('img_icon', '', { at: [0, 2], size: [60, 60] })),
    paperText('text_name', '', { at: [-184, 24], anchor: [0, 0.5], size: [310, 36], fontSize: 28, bold: true }),
    paperText('text_add', '', { at: [-184, -22], anchor: [0, 0.5], size: [310, 32], fontSize: 22 }),
    ...risingParts(),
    lesson(0),
    node('node_eft', { at: [-244, 0] }),
  );
