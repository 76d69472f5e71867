import type { RoleDetail } from '#net/link/protocol';
import type { Role } from '#server/role';

/** What the modules show of a role; they fill this register. */
export const shown: ((role: Role) => Partial<RoleDetail>)[] = [];

/** A role as other players see it, in lists, on its card and beside them in battles. */
export function roleDetail(role: Role): RoleDetail {
  return Object.assign({}, ...shown.map((show) => show(role)));
}
