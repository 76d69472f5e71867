// Friends, requests to become one, and those whom players have shut out.
import type { FriendEntry } from '#net/link/protocol';
import { perRole, type Role } from '#server/base/role';
import { roleOf } from '#server/cast/cast';
import { Person } from '#server/cast/person';
import { Wanderer } from '#server/cast/wanderer';
import { roleDetail } from '#server/player/roledetail';

/** The lists of each role, with other roles' ids. */
const circles = perRole(() => ({
  friends: [] as number[],
  asking: [] as number[],
  shutOut: [] as number[],
  /** Friends whose gift of stamina the role hasn't taken yet. */
  gifts: [] as number[],
}));
type List = keyof ReturnType<typeof circles>;

export const idsOf = (list: List, role: Role): readonly number[] => circles(role)[list];
export const rolesOf = (list: List, role: Role): Role[] =>
  idsOf(list, role).flatMap((id) => roleOf(role.world, id) ?? []);

/** Whether the role has the other one on a list. */
export const has = (list: List, role: Role, other: Role): boolean => idsOf(list, role).includes(other.record.roleID);

export function add(list: List, role: Role, other: Role): void {
  remove(list, role, other);
  circles(role)[list].push(other.record.roleID);
}

export function remove(list: List, role: Role, other: Role): void {
  circles(role)[list] = idsOf(list, role).filter((id) => id !== other.record.roleID);
}

export function befriend(role: Role, other: Role): void {
  part(role, other);
  add('friends', role, other);
  add('friends', other, role);
}

/** Removes two roles from each other's lists, except for those whom they have shut out. */
export function part(role: Role, other: Role): void {
  for (const list of ['friends', 'asking', 'gifts'] as const) {
    remove(list, role, other);
    remove(list, other, role);
  }
}

/** When a player who is offline did something last. */
export const acted = perRole(({ world }) => ({ at: world.now() }));

export function seenAt(role: Role): number {
  if (role instanceof Person) return role.seenAt();
  // Robots are never online: their time is made up.
  if (role instanceof Wanderer) return role.world.now() - ((7919 * role.record.roleID) % 36_000);
  return role.link ? role.world.now() : acted(role).at;
}

function entryOf(role: Role): FriendEntry {
  const { baseInfo, equipType, fashion } = roleDetail(role);
  return { ...baseInfo, equipType, fashion, heartbeat: seenAt(role) };
}

/** The entries of roles in lists, by their ids. */
export const entriesOf = (roles: readonly Role[]): Record<string, FriendEntry> =>
  Object.fromEntries(roles.map((role) => [role.record.roleID, entryOf(role)]));
