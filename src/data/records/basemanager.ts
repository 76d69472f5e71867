import { onRoleEnd } from '#data/records/roleend';

const known = new Set<unknown>();

/**
 * Base of the managers: stores the fields of server records as its own, under the server's names. Constructors must
 * only set fields, because `reset` creates a new manager and copies its fields.
 */
export class basemanager {
  constructor() {
    if (known.has(new.target)) return;
    known.add(new.target);
    onRoleEnd(() => this.reset());
  }

  /** Copies every field of a record; methods and accessors can't be overwritten. */
  setData(record: object): void {
    for (const [name, value] of Object.entries(record)) this.setValue(name, value);
  }

  updateData(record: object): void {
    this.setData(record);
  }

  getData(): this {
    return this;
  }

  // biome-ignore lint/suspicious/noExplicitAny: the caller knows the server's field
  getValue(name: string): any {
    return Object.hasOwn(this, name) ? this[name as keyof this] : undefined;
  }

  setValue(name: string, value: unknown): void {
    if (name in Object.getPrototypeOf(this) || typeof this[name as keyof this] === 'function') {
      console.warn(`${this.constructor.name}: the server's field "${name}" is no field here`);
      return;
    }
    Object.assign(this, { [name]: value });
  }

  /** Runs at logout. Managers override it if they have `#private` fields of the role, or data that must stay. */
  reset(): void {
    const fresh = new (this.constructor as new () => this)();
    for (const name of Object.keys(this)) delete this[name as keyof this];
    Object.assign(this, fresh);
  }
}
