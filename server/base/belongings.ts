import type { Progress } from '#server/base/progress';
import { perRole, type Role } from '#server/base/role';
import { demand } from '#server/base/rules';

/**
 * Things of one kind that each role owns, by id: `gems.of(role)`. What a request changes is told to the client before
 * its answer, all of it at once.
 */
export class Belongings<Thing extends object> {
  readonly of: (role: Role) => Record<number, Thing>;
  /** Ids are never given anew: the client may still hold the thing that had one. */
  readonly #ids = perRole((role) => ({ last: Math.max(0, ...Object.keys(this.of(role)).map(Number)) }));

  constructor(
    fresh: (role: Role) => Record<number, Thing>,
    readonly tell: (role: Role, changed: Record<number, Thing>) => void,
    readonly tellGone: (role: Role, ids: number[]) => void = () => {},
  ) {
    this.of = perRole(fresh);
  }

  /** One of them; a role that doesn't own it is refused. */
  get(role: Role, id: number, code = 'common_game_praram'): Readonly<Thing> {
    const things = this.of(role);
    // A text of digits would find it, too, but not be known for who it is.
    demand(Number.isInteger(id) && Object.hasOwn(things, id), code);
    return things[id];
  }

  change(role: Role, id: number, changes: Partial<Thing>): void {
    Object.assign(this.of(role)[id], changes);
    role.note(this, id);
  }

  /** One thing of each role as a record of its own. */
  at(id: number): Pick<Progress<Thing>, 'of' | 'change'> {
    return { of: (role) => this.get(role, id), change: (role, changes) => this.change(role, id, changes) };
  }

  /** Under an id that is known, like that of a table's row. */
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

  /** The role asks for it before its next message. */
  send(role: Role, ids: number[]): void {
    const things = this.of(role);
    const [kept, gone] = [ids.filter((id) => things[id]), ids.filter((id) => !things[id])];
    if (gone.length) this.tellGone(role, gone);
    if (kept.length) this.tell(role, Object.fromEntries(kept.map((id) => [id, things[id]])));
  }
}
