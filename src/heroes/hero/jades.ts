import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { countOf } from '#ui/icons/recordof';

interface Jades {
  id: number;
  held: number;
  need: number;
  /** There are enough to summon him, or another copy of him. */
  isFull: boolean;
}

/** The soul jades that summon a hero. */
export function jadesOf({ soulItem: id, soulNum: need }: Row<'pet'>): Jades {
  const held = countOf(id);
  return { id, held, need, isFull: held >= need };
}

/** All companions in the game: the heroes whom soul jades can summon. */
export const companions = (): Row<'pet'>[] => clientdb.instance.rows('pet').filter(({ soulItem }) => soulItem > 0);
