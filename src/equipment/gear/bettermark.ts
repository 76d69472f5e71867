import type { Node } from '#engine/node';
import { tag } from '#ui/blocks';

const RED = 6;

/** On the icon of a piece that beats the worn one. */
export const betterMark = (name: string): Node => tag(name, RED, '更强', { at: [0, -32], active: false });
