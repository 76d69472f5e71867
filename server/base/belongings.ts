import type { Progress } from '#server/base/progress';
import { perRole, type Role } from '#server/base/role';
import { demand } from '#server/base/rules';

/**
 * Things of one kind that each role owns, by id: `gems.of(role)`. All changes that a request makes are sent to the
 * client together, before the answer.
 */
export class Belongings<Thing extends object> {
  readonly of: (role: Role) => Record<number, Thing>;
  /** Ids are never used again: the client may still hold the thing that had one. */
  readonly #ids = perRole((role) => ({ last: Math.max(0, ...Object.keys(this.of(role)).map(Number)) }));

  constructor(
    fresh: (role: Role) => Record<number, Thing>,
    readonly tell: (role: Role, changed: Record<number, Thing>) => void,
    readonly tellGone: (role: Role, ids: number[]) => void = () => {},
  ) {
    this.of = perRole(fresh);
  }

  /** One thing of a role. Refuses the request if the role doesn't own it. */
  get(role: Role, id: number, code = 'common_game_praram'): Readonly<Thing> {
    const things = this.of(role);
    // A string of digits would find the thing, too, but later comparisons with its id would fail.
    demand(Number.isInteger(id) && Object.hasOwn(things, id), code);
    return things[id];
  }

  change(role: Role, id: number, changes: Partial<Thing>): void {
    Object.assign(this.of(role)[id], changes);
    role.note(this, id);
  }

  /** One thing of each role, used like a `Progress`. */
  at(id: number): Pick<Progress<Thing>, 'of' | 'change'> {
    return { of: (role) => this.get(role, id), change: (role, changes) => this.change(role, id, changes) };
  }

  /** Adds a thing under an id that the caller chooses, like that of a table's row. */
  put(role: Role, id: number, thing: Thing): void {
    this.of(role)[id] = thing;
    role.note(this, id);
  }

  add(role: Role, thing: Thing): number {
    const id = ++this.#ids(role).last;
    this.put(role, id, thing);
    return id;
  }

  remove(role: Role, id: number): void {
    delete this.of(role)[id];
    role.note(this, id);
  }

  /** Called by the role before its next message. */
  send(role: Role, ids: number[]): void {
    const things = this.of(role);
    const [kept, gone] = [ids.filter((id) => things[id]), ids.filter((id) => !things[id])];
    if (gone.length) this.tellGone(role, gone);
    if (kept.length) this.tell(role, Object.fromEntries(kept.map((id) => [id, things[id]])));
  }
}
