import type { RoleDetail } from '#net/link/protocol';
import type { Role } from '#server/base/role';

/** Gives a role things of one module, as many as fit its progress; `likes` decides between equally good ones. */
export type Outfit = (role: Role, stage: number, likes: (id: number) => number) => void;

/** What each module shows of a role, and how it equips one; the modules fill these registers. */
export const shown: ((role: Role) => Partial<RoleDetail>)[] = [];
export const outfits: Outfit[] = [];

/** A role as other players see it, in lists, on its card and beside them in battles. */
export function roleDetail(role: Role): RoleDetail {
  return Object.assign({}, ...shown.map((show) => show(role)), role.things?.());
}
