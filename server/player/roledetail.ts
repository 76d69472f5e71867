import type { RoleDetail } from '#net/link/protocol';
import type { Role } from '#server/base/role';

/** Gives a role its share of something of everything; of things that are equally good it takes what it `likes` most. */
export type Outfit = (role: Role, stage: number, likes: (id: number) => number) => void;

/** What the modules show of a role, and how they fill what is shown; they fill these registers. */
export const shown: ((role: Role) => Partial<RoleDetail>)[] = [];
export const outfits: Outfit[] = [];

/** A role as other players see it, in lists, on its card and beside them in battles. */
export function roleDetail(role: Role): RoleDetail {
  return Object.assign({}, ...shown.map((show) => show(role)), role.things?.());
}
