// Gifts for a role's first recharges: on three days for a single recharge, on three days for all of them together.
import { dayOf } from '#data/tools/calendar';
import type { FirstRechargeRecord } from '#net/link/protocol';
import { perRole, type Role } from '#server/base/role';

/** Yuan that each page asks for. */
export const ASKED = { single: 6, accu: 30 } as const;
type Page = keyof typeof ASKED;

const known = perRole(() => ({
  single: 0,
  accu: 0,
  /** The calendar's day on which enough was paid. */
  since: { single: 0, accu: 0 },
  taken: { single: [] as number[], accu: [] as number[] },
}));

export const recharges = (role: Role) => known(role).taken;

/** The first gift of `single` is free for everybody. The others need the recharge, and open one a day from then on. */
function isOpen(role: Role, page: Page, day: number): boolean {
  const since = known(role).since[page];
  return (page === 'single' && day === 1) || (since > 0 && dayOf(role.world.now()) >= since + day - 1);
}

/** By day: 0 can be taken, 1 was taken. */
const states = (role: Role, page: Page) =>
  Object.fromEntries(
    [1, 2, 3]
      .filter((day) => isOpen(role, page, day))
      .map((day) => [day, known(role).taken[page].includes(day) ? 1 : 0]),
  );

export function recordOf(role: Role): FirstRechargeRecord {
  const { single, accu } = known(role);
  return { single, accu, singleNum: states(role, 'single'), accuNum: states(role, 'accu') };
}

export function recharged(role: Role, yuan: number): void {
  const record = known(role);
  record.single = Math.max(record.single, yuan);
  record.accu += yuan;
  for (const page of ['single', 'accu'] as const) {
    if (record[page] >= ASKED[page]) record.since[page] ||= dayOf(role.world.now());
  }
}
