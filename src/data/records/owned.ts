import { changing } from '#data/records/counted';
import { onRoleEnd } from '#data/records/roleend';

/**
 * The player's things of one kind by server id, in the order in which they came. The first push of a server module
 * (`set`) replaces everything, later ones change single things; logout removes all. After a reconnect the first push
 * comes again: `take` then gets the existing things to update, so that screens can go on showing them.
 */
export class owned<Thing, Entry = Thing> {
  readonly #things = new Map<number, Thing>();
  readonly #state = new changing();

  /** `take` makes a thing from a server entry, or updates the `known` one. It returns nothing to ignore the entry. */
  constructor(readonly take: (entry: Entry, id: number, known?: Thing) => Thing | undefined) {
    onRoleEnd(() => this.set({}));
  }

  set(entries: Record<string, Entry>): void {
    const known = new Map(this.#things);
    this.#things.clear();
    this.#fill(entries, known);
  }

  update(entries: Record<string, Entry>): void {
    this.#fill(entries, this.#things);
  }

  #fill(entries: Record<string, Entry>, known: ReadonlyMap<number, Thing>): void {
    for (const [key, entry] of Object.entries(entries)) {
      // An empty entry is skipped; the others still count.
      if (entry === null) continue;
      const id = Number(key);
      const thing = this.take(entry, id, known.get(id));
      if (thing !== undefined) this.#things.set(id, thing);
    }
    this.#state.changed();
  }

  remove(ids: readonly (number | string)[]): void {
    for (const id of ids) this.#things.delete(Number(id));
    this.#state.changed();
  }

  get(id: number | string): Thing | undefined {
    this.#state.read();
    return this.#things.get(Number(id));
  }

  get all(): Thing[] {
    this.#state.read();
    return [...this.#things.values()];
  }
}
