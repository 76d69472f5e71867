// Each file of unit tests lives the same moment with the same dice, so that none fails by chance. `LUCK=3 npm test` looks
// for faults on another day of the week, at another hour, with other dice.
import { vi } from 'vitest';

const luck = Number(process.env.LUCK ?? 0);
/** A Wednesday morning where the servers stand. */
const MORNING = Date.UTC(2027, 2, 3, 2);
const HOUR = 3_600_000;
/** Of a day that has 31 hours: it comes through the week and the clock. */
vi.setSystemTime(MORNING + 31 * luck * HOUR);

const MOST = 2 ** 31 - 1;
let dice = 123_456_789 + 7_654_321 * luck;
Math.random = () => {
  dice = (48_271 * dice) % MOST;
  return dice / MOST;
};
