import { changing } from '#data/records/counted';
import { onRoleEnd } from '#data/records/roleend';

/**
 * What the player owns of one kind, by server id and in the order of its coming. The first push of a server module
 * (`set`) replaces everything, later ones change and remove; another role starts clean. A first push that comes again, as
 * after a repaired link, fills the things that are known: whoever shows one goes on showing the right one.
 */
export class owned<Thing, Entry = Thing> {
  readonly #things = new Map<number, Thing>();
  readonly #state = new changing();

  /** `take` makes a thing of a server entry, or gives it to the `known` one; nothing: there is no such thing. */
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
      // One that is missing takes none of the others along.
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
