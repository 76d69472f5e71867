import type { Node } from '#engine/node';
import { sprite } from '#engine/prefab';
import { nightText } from '#ui/blocks';

/** A medal of gold, silver or copper, or a plain one for all other places. */
export const rankMedal = (rank: number): Node =>
  sprite(
    'medal',
    `ui/rank/${Math.min(rank, 4)}`,
    {},
    nightText('text_rank', String(rank), { at: [0, 4], size: [50, 40], fontSize: 28, bold: true }),
  );
