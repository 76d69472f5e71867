// How much companions strengthen the protagonist. Client and servers both use this file.
import type { Rows } from '#data/tables/rows';
import type { PetRecord } from '#net/link/protocol';

type Hero = Pick<PetRecord, 'id' | 'awake' | 'destiny_list'>;
type Worth = Pick<Rows['petpanorama'], 'petnumber' | 'value1'>;

/** Each hero once, as his most awakened copy: the others are material and strengthen nobody. */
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
 * How much these heroes raise all attributes of the protagonist in formation battles, in ten-thousandths: each by the
 * value of his row and a tenth of it per awakening, and by `bondSupport` for each bond whose members have all joined.
 */
export function supportOf(heroes: readonly Hero[], rows: readonly Worth[]): number {
  const joined = withoutCopies(heroes, (hero) => hero);
  const present = joined.map(({ id }) => id);
  return joined.reduce((sum, { id, awake, destiny_list }) => {
    const bonds = destiny_list.filter(({ pet1 }) => pet1.every((one) => present.includes(one)));
    const own = (worthOf(id, rows) * (10 + awake.level)) / 10;
    return sum + own + bonds.reduce((all, { pet1 }) => all + bondSupport(pet1, rows), 0);
  }, 0);
}

/** What a bond with these heroes adds: a tenth of the lowest value among their rows. */
export const bondSupport = (partners: readonly number[], rows: readonly Worth[]): number =>
  partners.length && Math.min(...partners.map((id) => worthOf(id, rows))) / 10;

const worthOf = (id: number, rows: readonly Worth[]): number =>
  rows.find(({ petnumber }) => petnumber === id)?.value1 ?? 0;
