import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { countOf } from '#ui/icons/recordof';

interface Jades {
  id: number;
  held: number;
  need: number;
  /** There are enough to call him, or once more. */
  isFull: boolean;
}

/** The soul jades that call a hero. */
export function jadesOf({ soulItem: id, soulNum: need }: Row<'pet'>): Jades {
  const held = countOf(id);
  return { id, held, need, isFull: held >= need };
}

/** All companions that there are: each joins the player when his jades are full. */
export const companions = (): Row<'pet'>[] => clientdb.instance.rows('pet').filter(({ soulItem }) => soulItem > 0);
