import type { ActivityRows, CardRecord } from '#net/link/protocol';

/** The hero whom six cards call: each of them has to be his. */
export function calledBy(cards: Record<string, CardRecord>, heroes: ActivityRows): number | undefined {
  const [id, ...others] = new Set(Object.values(cards).map((card) => card.id));
  return others.length ? undefined : Object.values(heroes).find((row) => row.id === id)?.petId;
}
