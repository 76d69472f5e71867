import { button } from '#engine/build';
import type { Node } from '#engine/node';
import { label, nested, node, sprite } from '#engine/prefab';
import { colour, heading } from '#ui/blocks';
import redpoint from '#ui/systems/c_redpoint.prefab';

/** A way to play: the number of its system, its picture, and the quality whose colours it has. */
export type Mode = readonly [id: number, picture: string, quality: number, name?: string];

const SIZE = [338, 126] as const;

/** A large button for it; with room for a line about what it brings, it is wider. */
export function modeCard([id, picture, quality, name = '']: Mode, width: number = SIZE[0], ...more: Node[]): Node {
  const left = 24 - width / 2;
  return button(
    `btn_${id}`,
    { size: [width, SIZE[1]] },
    sprite('img_bg', `ui/tag/${quality}`, { size: [width, SIZE[1]] }),
    sprite('', 'effect/glow', { at: [width / 2 - 66, 0], size: [170, 124], color: colour.straw, opacity: 90 }),
    sprite('', picture, { at: [width / 2 - 66, 2], size: [104, 104] }),
    heading('name', name, { at: [left, 16], anchor: [0, 0.5], size: [180, 48], fontSize: 34 }),
    ...more,
    node(
      'node_lock',
      { at: [left, -30], active: false },
      sprite('', 'ui/mark/lock', { at: [13, 1], size: [28, 28] }),
      label('text_lock', '', { at: [34, 0], anchor: [0, 0.5], fontSize: 22, bold: true, color: colour.cream }),
    ),
    nested('c_redpoint', redpoint, { at: [width / 2 - 14, SIZE[1] / 2 - 12], active: false }),
  );
}
