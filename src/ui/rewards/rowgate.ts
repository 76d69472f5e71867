import { ask } from '#data/ask';
import { systemmanager } from '#ui/systems/systemmanager';

export interface Gated {
  vipLevel?: number | null;
  userLv?: number | null;
}

/** Tables differ in what it means if a row has no levels, or only one of the two. */
const RULES = {
  /** The player must have reached one of the two levels. */
  strict: (vip: boolean, level: boolean) => vip || level,
  /** The same, but rows without levels are for everybody. */
  open: (vip: boolean, level: boolean, { vipLevel, userLv }: Gated) => vip || level || !(vipLevel || userLv),
  /** Hides only rows that have both levels, if the player has reached neither. */
  kind: (vip: boolean, level: boolean, { vipLevel, userLv }: Gated) => vip || level || !vipLevel || !userLv,
  /** A level of 0 doesn't count as reached, but a row that has both columns is always open. */
  paired: (vip: boolean, level: boolean, { vipLevel, userLv }: Gated) =>
    (!!vipLevel && vip) || (!!userLv && level) || ((vipLevel ?? null) !== null && (userLv ?? null) !== null),
};

/** Whether the player sees a row, by his VIP level or his level. */
export function isRowOpen(row: Gated, rule: keyof typeof RULES): boolean {
  const reached = (own: number, asked?: number | null) => typeof asked === 'number' && own >= asked;
  const vip = reached(ask.vipLevel(), row.vipLevel);
  return RULES[rule](vip, reached(systemmanager.instance.playerLevel, row.userLv), row);
}
