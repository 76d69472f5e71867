// Who is whose friend, who would like to be one, and whom players have shut out.
import type { FriendEntry } from '#net/link/protocol';
import { perRole, type Role } from '#server/base/role';
import { roleOf } from '#server/cast/cast';
import { Person } from '#server/cast/person';
import { Wanderer } from '#server/cast/wanderer';
import { roleDetail } from '#server/player/roledetail';

/** The other roles' ids. */
const circles = perRole(() => ({
  friends: [] as number[],
  asking: [] as number[],
  shutOut: [] as number[],
  /** Friends whose stamina waits for the role. */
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

/** Nothing is left between them, but for whom they have shut out. */
export function part(role: Role, other: Role): void {
  for (const list of ['friends', 'asking', 'gifts'] as const) {
    remove(list, role, other);
    remove(list, other, role);
  }
}

/** When a player who is away did something last. */
export const acted = perRole(({ world }) => ({ at: world.now() }));

export function seenAt(role: Role): number {
  if (role instanceof Person) return role.seenAt();
  // Robots come and go.
  if (role instanceof Wanderer) return role.world.now() - ((7919 * role.record.roleID) % 36_000);
  return role.link ? role.world.now() : acted(role).at;
}

function entryOf(role: Role): FriendEntry {
  const { baseInfo, equipType, fashion } = roleDetail(role);
  return { ...baseInfo, equipType, fashion, heartbeat: seenAt(role) };
}

/** What lists tell of roles, by their ids. */
export const entriesOf = (roles: readonly Role[]): Record<string, FriendEntry> =>
  Object.fromEntries(roles.map((role) => [role.record.roleID, entryOf(role)]));
