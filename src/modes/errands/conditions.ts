import { commondefine } from '#data/commondefine';
import type { Row } from '#data/tables/tables';

/** A hero who could go. */
export interface Person {
  id: number;
  quality: number;
  /** Level of awakening. */
  awake: number;
  camp: number;
}

/** What an errand asks of those who go. */
export type Conditions = Row<'activetaskcondition'>;

/** How many people of at least a quality are needed, and how many there are. */
interface Need {
  quality: number;
  count: number;
  met: number;
}

const SLOTS = [1, 2, 3, 4] as const;
/** Heroes bring luck from this quality on. */
const LUCKY = 6;
/** From this number on a place is open to all camps. */
export const ANY_CAMP = 4;

/** The camps that its places are for. */
export const placesOf = (conditions: Conditions): number[] =>
  SLOTS.map((k) => conditions[`needRace${k}`]).filter((camp) => camp > 0);

/** How far people meet the conditions. Each counts for one place and one need; low qualities are assigned first. */
export function judge(conditions: Conditions, people: readonly Person[]): { needs: Need[]; isMet: boolean } {
  const needs = SLOTS.map((k) => ({
    quality: conditions[`needQuality${k}`],
    count: conditions[`qualityNum${k}`],
    met: 0,
  })).filter(({ quality }) => quality > 0);
  // Sorted: places that are open to all camps are filled last.
  const open = placesOf(conditions).sort();
  for (const { quality, camp } of [...people].sort((a, b) => a.quality - b.quality)) {
    const place = open.findIndex((wanted) => wanted >= ANY_CAMP || wanted === camp);
    if (place >= 0) open.splice(place, 1);
    const need = needs.find((one) => one.met < one.count && one.quality <= quality);
    if (need) need.met++;
  }
  return { needs, isMet: !open.length && needs.every(({ met, count }) => met >= count) };
}

/** The weakest team that meets the conditions: the better heroes stay at home. */
export function weakestTeam<One extends Person>(conditions: Conditions, people: readonly One[]): One[] | undefined {
  const size = placesOf(conditions).length;
  const complete = (team: One[], others: readonly One[]): One[] | undefined => {
    if (team.length === size) return judge(conditions, team).isMet ? team : undefined;
    const tried = new Set<string>();
    for (const [i, one] of others.entries()) {
      // Another hero of this quality and camp has already led to no team.
      const kind = `${one.quality} ${one.camp}`;
      if (tried.has(kind)) continue;
      tried.add(kind);
      const found = complete([...team, one], others.slice(i + 1));
      if (found) return found;
    }
    return undefined;
  };
  return complete(
    [],
    [...people].sort((a, b) => a.quality - b.quality || a.awake - b.awake),
  );
}

/** The luck of those who go, `step` for each awakening and six times as much for each quality more. */
export const luckOf = (people: readonly Person[], step: number): number =>
  people
    .filter(({ quality }) => quality >= LUCKY)
    .reduce((sum, { quality, awake }) => {
      const rises = commondefine.PET_UP_QUALITY_AWAKE;
      return sum + step * ((awake % rises) + rises * (quality - LUCKY));
    }, 0);
