import type { ActivityRows, CardRecord } from '#net/link/protocol';

/** The hero whom six cards call, if all of them are his. */
export function calledBy(cards: Record<string, CardRecord>, heroes: ActivityRows): number | undefined {
  const [id, ...others] = new Set(Object.values(cards).map((card) => card.id));
  return others.length ? undefined : Object.values(heroes).find((row) => row.id === id)?.petId;
}
