import { type Account, Accounts } from '#server/base/accounts';
import { perOwner } from '#server/base/perowner';
import { Role } from '#server/base/role';

export interface Order {
  role: Role;
  topupID: number;
  isPaid: boolean;
}

/** The state that the login, game and chat servers share. */
export class World {
  readonly accounts = new Accounts();
  readonly roles = new Map<string, Role>();
  /** Error codes that refuse the next request of a kind, by `module.request`. */
  readonly refusals = new Map<string, string>();
  inMaintenance = false;
  /** Whether payments are open. */
  sells = true;
  /** Orders for real money by their numbers, the paid ones too. */
  readonly orders = new Map<string, Order>();
  /** Seconds by which tests have moved the clock. */
  shift = 0;
  /** When the servers opened. */
  opened = this.now();

  /** Server time in whole seconds. */
  now(): number {
    return Math.floor(Date.now() / 1000) + this.shift;
  }

  role(account: Account, server: number): Role {
    const key = `${account.uuid} ${server}`;
    const role = this.roles.get(key) ?? new Role(this, server * 1_000_000 + this.roles.size + 1);
    this.roles.set(key, role);
    return role;
  }

  /** The role with this id, if it belongs to the account whose last login made this token. */
  roleBy(token: unknown, id: unknown): Role | undefined {
    const account = this.accounts.holder(token);
    return account?.servers.map((server) => this.role(account, server)).find(({ record }) => record.roleID === id);
  }

  online(): Role[] {
    return [...this.roles.values()].filter((role) => role.link);
  }

  /** The roles that an account has created, by game server. */
  rolesOf(account: Account): Record<string, { level: number }> {
    const created = account.servers
      .map((server) => [server, this.role(account, server).record] as const)
      .filter(([, record]) => !record.isNewPlayer);
    return Object.fromEntries(created.map(([server, { level }]) => [server, { level }]));
  }
}

/** Keeps a module's own record of each world, made when first asked for. */
export const perWorld: <T>(fresh: (world: World) => T) => (world: World) => T = perOwner;
