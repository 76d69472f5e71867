// What companions are worth. Client and servers reckon alike.
import type { Rows } from '#data/tables/rows';
import type { PetRecord } from '#net/link/protocol';

type Hero = Pick<PetRecord, 'id' | 'awake'>;

/** Each hero once, as the most awakened: his copies are material, and strengthen nobody. */
export function withoutCopies<T>(heroes: readonly T[], recordOf: (hero: T) => Hero): T[] {
  const best = new Map<number, T>();
  for (const hero of heroes) {
    const { id, awake } = recordOf(hero);
    const known = best.get(id);
    if (!known || awake.level > recordOf(known).awake.level) best.set(id, hero);
  }
  return [...best.values()];
}

/**
 * How much they raise all attributes of the protagonist in battles that fight by themselves, in ten-thousandths: each as
 * his row says, and a tenth of that more with every awakening.
 */
export function supportOf(heroes: readonly Hero[], rows: readonly Rows['petpanorama'][]): number {
  return withoutCopies(heroes, (hero) => hero).reduce((sum, { id, awake }) => {
    const row = rows.find(({ petnumber }) => petnumber === id);
    return row ? sum + (row.value1 * (10 + awake.level)) / 10 : sum;
  }, 0);
}
