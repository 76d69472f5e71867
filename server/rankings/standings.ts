import type { RankedPlayer } from '#net/link/protocol';
import type { Role } from '#server/base/role';
import type { World } from '#server/base/world';
import { cast } from '#server/cast/cast';
import { roleDetail } from '#server/player/roledetail';

/** A role's place, 0 without one, and the value that it is ranked by. */
export interface Standing {
  rank: number;
  value: number;
  role: Role;
}

/** What roles are ranked by, the highest first. */
export interface Ranking {
  /** The value at the time `now`; some values change with time alone. */
  value(role: Role, now: number): number;
  /** Whoever has less has no place. */
  least?: number;
  /** Equals share a place, like those of a guild. */
  isShared?: boolean;
}

/** Everybody who has a place. Equals stay in the order in which they came to the world. */
export function standings(world: World, { value, least = 1, isShared }: Ranking, now = world.now()): Standing[] {
  cast(world);
  const all = [...world.roles.values()]
    .map((role) => ({ role, value: value(role, now) }))
    .filter((one) => one.value >= least)
    .sort((a, b) => b.value - a.value);
  let rank = 0;
  return all.map((one, i) => {
    if (!isShared || one.value !== all[i - 1]?.value) rank++;
    return { rank, ...one };
  });
}

/** The role's place, 0 without one. */
export const placeIn = (role: Role, ranking: Ranking): number =>
  standings(role.world, ranking).find((one) => one.role === role)?.rank ?? 0;

/** The first places and the role's own, for its client; `tell` makes an entry with the fields of the module. */
export function ranked<Told>(role: Role, ranking: Ranking, tell: (one: Standing) => Told, top = 50) {
  const all = standings(role.world, ranking);
  const own = all.find((one) => one.role === role) ?? { rank: 0, value: ranking.value(role, role.world.now()), role };
  return { own: tell(own), first: all.slice(0, top).map(tell) };
}

/** What rankings show of a player, with the field names that most modules use. */
export function playerFields(role: Role): RankedPlayer {
  const { baseInfo, equipType = 1, fashion = [] } = roleDetail(role);
  const { roleID, name, lvl: level, sex, face, frame, power, alliance_name = '' } = baseInfo;
  return { roleID, name, level, sex, face, frame, power, alliance_name, equipType, fashion };
}
