import type { MysteryRecord } from '#net/link/protocol';

/** Seconds from one visit to the next, and how many wait at most. */
const INTERVAL = 7200;
export const MOST = 12;

type Visits = Pick<MysteryRecord, 'refreshTime' | 'number'>;

/** The visits that wait at `now`. The time until the next one runs on, unless `MOST` wait already. */
export function visitsAt(now: number, { refreshTime, number }: Visits): Visits {
  const more = Math.max(0, Math.floor((now - refreshTime) / INTERVAL));
  return number + more < MOST
    ? { refreshTime: refreshTime + more * INTERVAL, number: number + more }
    : { refreshTime: now, number: MOST };
}
