import { ask } from '#data/ask';
import { systemmanager } from '#ui/systems/systemmanager';

export interface Gated {
  vipLevel?: number | null;
  userLv?: number | null;
}

/** What becomes of a row that names no level of its own, or only one of the two. */
const RULES = {
  /** One of the levels has to be reached. */
  strict: (vip: boolean, level: boolean) => vip || level,
  /** The same, but a row without levels is for everybody. */
  open: (vip: boolean, level: boolean, { vipLevel, userLv }: Gated) => vip || level || !(vipLevel || userLv),
  /** Only a row with two levels, neither of them reached, is hidden. */
  kind: (vip: boolean, level: boolean, { vipLevel, userLv }: Gated) => vip || level || !vipLevel || !userLv,
  /** A level that is 0 opens nothing, but both columns together do. */
  paired: (vip: boolean, level: boolean, { vipLevel, userLv }: Gated) =>
    (!!vipLevel && vip) || (!!userLv && level) || ((vipLevel ?? null) !== null && (userLv ?? null) !== null),
};

/** Whether the player's VIP level or role level lets him see a row. */
export function isRowOpen(row: Gated, rule: keyof typeof RULES): boolean {
  const reached = (own: number, asked?: number | null) => typeof asked === 'number' && own >= asked;
  const vip = reached(ask.vipLevel(), row.vipLevel);
  return RULES[rule](vip, reached(systemmanager.instance.playerLevel, row.userLv), row);
}
