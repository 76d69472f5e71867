import { perRole, type Role } from '#server/base/role';

/** The single record that a module keeps of each role; its changes are sent like those of `Belongings`. */
export class Progress<Fields extends object> {
  readonly of: (role: Role) => Readonly<Fields>;

  constructor(
    fresh: (role: Role) => Fields,
    readonly tell: (role: Role, fields: Readonly<Fields>) => void,
  ) {
    this.of = perRole(fresh);
  }

  change(role: Role, changes: Partial<Fields>): void {
    Object.assign(this.of(role), changes);
    role.note(this, 0);
  }

  send(role: Role): void {
    this.tell(role, this.of(role));
  }
}
