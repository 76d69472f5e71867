// Each file of unit tests runs at the same time of the same day, with the same random numbers, so that none fails by
// chance. `LUCK=3 npm test` takes another weekday, another hour and other random numbers, to find more faults.
import { vi } from 'vitest';

const luck = Number(process.env.LUCK ?? 0);
/** A Wednesday morning in the servers' time zone. */
const MORNING = Date.UTC(2027, 2, 3, 2);
const HOUR = 3_600_000;
/** Steps of 31 hours change both the weekday and the hour. */
vi.setSystemTime(MORNING + 31 * luck * HOUR);

const MOST = 2 ** 31 - 1;
let dice = 123_456_789 + 7_654_321 * luck;
Math.random = () => {
  dice = (48_271 * dice) % MOST;
  return dice / MOST;
};
