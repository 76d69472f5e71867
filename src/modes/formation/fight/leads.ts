// In a battle of three bouts two of a hero's instruments lead each bout, in their order. An instrument's school may
// overcome that of its counterpart: a good order is worth a few per cent of strength.

/** What metal, wood, water, fire and earth overcome: 1 to 5, as `faqi.faqiCamp`. */
const victims = [0, 2, 5, 4, 1, 3];
/** More damage in this bout for each leading instrument that overcomes its counterpart, in ten-thousandths. */
const EDGE = 1000;

export const BOUTS = 3;
/** Instruments that lead a bout. */
export const LEADS = 2;

/** The indexes of the instruments that lead a bout, if there are `count`. */
export const leadersOf = (bout: number, count: number): number[] =>
  Array.from({ length: LEADS }, (_, i) => (LEADS * bout + i) % count);

/** 1: the first school overcomes the other, -1: the other way round, 0: neither. */
export const meet = (own: number, other: number): number =>
  Number(victims[own] === other) - Number(victims[other] === own);

/** The damage that a hero gains in a bout by his order of schools, in ten-thousandths. */
export function edgeOf(own: readonly number[], others: readonly number[], bout: number): number {
  const theirs = leadersOf(bout, others.length);
  const won = leadersOf(bout, own.length).filter((place, i) => meet(own[place], others[theirs[i]]) > 0);
  return EDGE * won.length;
}
