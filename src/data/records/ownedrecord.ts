import { changing } from '#data/records/counted';
import { onRoleEnd } from '#data/records/roleend';

/**
 * The one record that a server module keeps of the player: `new ownedrecord(() => ({ level: 1 }))`. The first push
 * (`set`) replaces it; fields that it leaves out get their start values. Later pushes change single fields.
 */
export class ownedrecord<Fields extends object> {
  #fields: Fields;
  readonly #state = new changing();

  constructor(readonly fresh: () => Fields) {
    this.#fields = fresh();
    onRoleEnd(() => this.set({}));
  }

  set(fields: Partial<Fields>): void {
    const told = Object.entries(fields).filter(([, value]) => value !== undefined && value !== null);
    this.#fields = { ...this.fresh(), ...Object.fromEntries(told) };
    this.#state.changed();
  }

  update(changes: Partial<Fields>): void {
    this.#fields = { ...this.#fields, ...changes };
    this.#state.changed();
  }

  get fields(): Readonly<Fields> {
    this.#state.read();
    return this.#fields;
  }
}
